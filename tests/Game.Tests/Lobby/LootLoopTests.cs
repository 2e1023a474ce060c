/*
 * Plays one full round through the game's own screens: a battle, its loot, the inventory and the
 * next battle. The single test makes a weapon drop certain, notes the look, attack and skills
 * before it, and compares them after the weapon is equipped. StartNode and Fight expect to begin
 * where the step before has left off, in the lobby and in the battle, so their order cannot be
 * changed. Stories may cut in around a battle, and StepUntilPastStory skips them.
 */
using Vitrail.Bot;

namespace Vitrail.Game.Tests;

/// <summary>The game's main loop through its own screens: fight, loot, equip, fight again.</summary>
public sealed class LootLoopTests : LobbyRun
{
    private const int RareNamedWeapon = 4105;

    private static ConfigManager Tables => Shared<ConfigManager>();

    private static Entity Fighter => Logic.instance!.EntityToControl!;

    private static float BattleAttack => Fighter.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.Atk)!.BakedFloatValue;

    /// <summary>
    /// Reads the buttons in the order of the names into a new array, so a result kept from the
    /// first battle does not change with the second. An entry is null where a button holds no
    /// skill.
    /// </summary>
    private static SkillId?[] SkillButtons =>
        [
            .. new[] { UserButtonInputLayout.ButtonName.SKILL_1, UserButtonInputLayout.ButtonName.SKILL_2 }.Select(name =>
                UserButtonInputLayout.instance!.ControlOf(name).Get<ButtonSkillView>()!.SkillId
            ),
        ];

    [Fact]
    public void A_looted_weapon_changes_the_look_and_brings_its_attack_and_skills_into_the_next_battle()
    {
        // One possible item, a chance of 1 and a maximum of 1 make the drop certain. The table
        // must be changed before the node is played, or the loot would depend on luck.
        var node = Tables.GetConfig<DungeonConfig>().FindNode(new("4_1_Normal"));
        (node.equipmentId, node.equipmentDropChance, node.maxEquipmentDrop) = ([RareNamedWeapon], [1], [1]);
        EnterLobby();
        var oldLook = WeaponOf(MainBackgroundView.Instance!.model!);

        StartNode(1);
        var (oldAttack, oldSkills) = (BattleAttack, SkillButtons);
        Fight();
        StepUntilShown<DungeonWinPopup>().OpenInventory();

        var inventory = StepUntilShown<InventoryPopup>().Owner;
        var loot = Equip(inventory, Rarity.Rare);
        var newLook = WeaponOf(inventory.GetInChildren<HeroFigureView>()!.Owner);
        Assert.NotSame(oldLook, newLook);
        Click(inventory, "btn_back");
        // The lobby's model is rebuilt over some frames, so the test waits for the new mesh
        // instead of reading it at once.
        StepUntil(() => WeaponOf(MainBackgroundView.Instance!.model!) == newLook);

        StartNode(2);
        Assert.Contains(Scenes.FindAll<Surface>(), surface => surface.Mesh == newLook);
        // A factor of two keeps a small gain from another source from passing as the weapon's
        // attack.
        Assert.True(BattleAttack > 2 * oldAttack, $"{oldAttack} became {BattleAttack}");
        Assert.Equal(StatUtils.GetTotalStat(Hero, Tables).Attack.GetFinalValue(), BattleAttack, 1f);
        Assert.NotEqual(oldSkills, SkillButtons);
        Assert.Equal(
            EquipmentUtils
                .GetEquipmentSkillInfoUnlocked(loot, Hero, Tables)
                .Take(2)
                .Select(skill => (skill.SkillId, skill.WeaponPlayStyle)),
            SkillButtons.Select(id => (id!.MinorId, id.Level))
        );
        AssertNoErrors();
    }

    /// <summary>
    /// Returns the mesh itself, so two looks are compared by reference.
    /// </summary>
    private static SurfaceMesh WeaponOf(SceneObject figure) => figure.FindDeepChild("weapon")!.Get<Surface>()!.Mesh!;

    private void StartNode(int number)
    {
        Click(StepUntilShown<MainScenePopup>().Owner, "btnAdventure");
        Interface.Press(StepUntilShown<WorldmapPopup>().Owner.FindDeepChild($"node{number}")!);
        StepUntilShown<NodeInfoPopup>().EnterDungeon();
        // The battle's input layout is the sign that loading and any story before the fight are
        // over.
        StepUntilPastStory<UserButtonInputLayout>();
    }

    private void Fight()
    {
        // The bot is disposed of before the story and the win screen are handled, so it plays no
        // further than the battle.
        using (var bot = new BattleBot((DungeonLogicBehaviour)Logic.instance!, BotKind.Careful))
        {
            while (!bot.IsDone)
            {
                bot.Play();
                Game.Step();
            }
            // The loop also ends when the bot gives up, so a finished bot alone does not prove a
            // fought battle.
            Assert.False(bot.IsStuck);
        }
        StepUntilPastStory<DungeonWinPopup>();
    }

    /// <summary>A second weapon goes into the second slot, so it is swapped into the hand.</summary>
    private EquipmentCollectData Equip(SceneObject inventory, Rarity rarity)
    {
        Step(2);
        var cell = inventory
            .GetAllInChildren<EquipmentInventoryItemView>()
            .Single(cell => cell.equipmentCollectData!.equipmentConfigId.rarity == rarity);
        var piece = cell.equipmentCollectData!;
        cell.Get<PressArea>()!.Click();
        Step(15);
        Click(Scenes.FindFirst<EquipmentComparePopup>()!.Owner, "btn_equip");
        // Equipping alone leaves the old weapon in the hand; only after the swap is the new piece
        // the main weapon, as the assertion below checks.
        Click(inventory, "buttonSwapWeapon");
        Assert.Same(piece, EquipmentUtils.GetMainWeapon(Hero));
        return piece;
    }

    private void StepUntilPastStory<T>()
        where T : Component
    {
        // Either screen ends the wait, since a story does not have to come. The loading check
        // keeps a screen of the scene being left from ending it too early.
        StepUntil(() => (Scenes.FindFirst<T>() != null || Scenes.FindFirst<StoryboardPopup>() != null) && !Shared<SceneLoader>().IsLoading);
        SkipStory();
        StepUntilShown<T>();
    }

    private void Click(SceneObject screen, string button)
    {
        screen.FindDeepChild(button)!.Get<PressArea>()!.Click();
        Step(2);
    }
}
