/*
 * Presses the weapon switch button of a spawned hero and checks the weapon, icon, stats, cooldown
 * and self-casting skills that follow. The constructor equips a main weapon; a test may then equip
 * a second one and must do so before Begin, because PlayerSpawner hands the skills of both weapons
 * to the hero while spawning. Begin also opens an injection context and creates the button inside
 * it, so that a press travels through the bound signal, command and mediator. Changes show after
 * some Steps, not in the press itself.
 */
namespace Vitrail.Game.Tests;

public sealed class WeaponSwitchTests : SkillRun
{
    private readonly MainCharacterData hero;
    /// <summary>
    /// SwitchContext binds this same instance, so the swaps counted by injected code can be read
    /// here through SwapCastingCount.
    /// </summary>
    private readonly DungeonDataManager counts = new(null!, new(), CombatContext.PlayMode.Dungeon);
    /// <summary>
    /// Null until Begin has run. Attack and Style read through it, and Icon through the button, so
    /// none of them may be used earlier.
    /// </summary>
    private DefaultSkillCharacter character = null!;
    private ButtonSwitchWeapon button = null!;

    public WeaponSwitchTests()
    {
        hero = UserDataUtils.CreateCharacter(1, 1, ConfigManager);
        hero.pvePresetData.EquipEquipment(Weapon(101, Rarity.Rare));
        World.EntityWorld.SystemManager.SetSystem(new HeroStateMachineSystem(), GameLoopType.Update, 5);
    }

    private string Icon => button.Owner.FindChild("sp_icon")!.Get<Sprite>()!.SpriteName;
    private float Attack => character.Entity.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.Atk)!.BaseFloatValue;
    private int Style => character.Entity.GetComponent<HeroStateMachineComponent>()!.StateMachineHero!.ShowCurrentComboStyle();

    [Fact]
    public void Without_a_second_weapon_the_button_is_locked()
    {
        Begin();

        button.Switch();

        Assert.Equal("icon_lock", Icon);
        // The press left no skill in the hero's input, so the locked button stops it before
        // casting.
        Assert.False(character.UserInput.IsInputSkill());
    }

    [Fact]
    public void A_press_takes_up_the_other_weapon_and_starts_the_cooldown()
    {
        var great = Weapon(103, Rarity.Legendary);
        hero.pvePresetData.EquipSubWeapon(great);
        Begin();
        // The icon shows the weapon that a press would bring, not the one in hand: "great" before
        // the switch and "curve" after it.
        Assert.Equal("icon_skillSwitch_great", Icon);

        button.Switch();
        // Right after the press the old style 1 is still in place; the swap skill needs the
        // following steps to turn it into 3.
        Assert.Equal(1, Style);
        Steps(5);

        Assert.Empty(Errors);
        Assert.Equal((3, "icon_skillSwitch_curve", 1), (Style, Icon, counts.SwapCastingCount));
        // The expected value is computed from the hero with the great weapon passed in, so an
        // attack value left over from the first weapon would fail here.
        Assert.Equal(StatUtils.GetTotalStat(hero, ConfigManager, [great]).Attack.GetFinalValue(), Attack);
        Assert.Same(great, character.Entity.GetComponent<CustomizeVisualComponent>()!.ShownWeapon);
        Assert.True(button.Get<Button>()!.IsGrey);

        button.Switch();
        Assert.False(character.UserInput.IsInputSkill());
        // Shortens the cooldown of the skill that the next press would cast, instead of stepping
        // through it. The press before this was refused because that cooldown was still running.
        character.GetSkillCastingRequirements(button.GetNextSkillId()!)!.GetTimeCooldownResource()!.ReduceRemainingTimeBy(100);
        Steps(20);
        button.Switch();
        Steps(5);
        Assert.Equal((1, 2), (Style, counts.SwapCastingCount));
    }

    [Fact]
    public void A_switch_pressed_in_the_air_and_cast_after_the_landing_changes_the_weapon()
    {
        hero.pvePresetData.EquipSubWeapon(Weapon(103, Rarity.Legendary));
        Begin();

        ((DefaultUserInput)character.UserInput).StartSkill(new(1, SkillCategory.AirSwap, 1, 3));
        Steps(5);

        // The air swap was put into the input directly, without the button. The hero stands on the
        // ground once the steps are over, and the switch still counts once and gives style 3.
        Assert.True(character.IsOnGround);
        Assert.Equal((3, 1), (Style, counts.SwapCastingCount));
    }

    [Fact]
    public void Skills_that_cast_themselves_follow_the_weapon_in_hand()
    {
        hero.pvePresetData.EquipSubWeapon(Weapon(103, Rarity.Rare));
        var (main, sub) = (AutoCast(EquipmentUtils.GetMainWeapon(hero)!), AutoCast(EquipmentUtils.GetSubWeapon(hero)!));
        Begin();

        // The timelines made by AutoCast name StartDungeon, so a call for Resurrect must start
        // nothing.
        EquipmentSkillUtils.CastSkillIfSkillIsAutoCast(character.Entity, AutoCastAction.AutoCastWith.Resurrect, hero, ConfigManager);
        Assert.Empty(character.OngoingSkills());
        EquipmentSkillUtils.CastSkillIfSkillIsAutoCast(character.Entity, AutoCastAction.AutoCastWith.StartDungeon, hero, ConfigManager);
        Assert.Equal([main], character.OngoingSkills());

        button.Switch();
        Steps(20);
        // The main weapon's skill would last 100 seconds, so its absence shows that the switch
        // ended it and did not merely outlive it.
        Assert.Equal([sub], character.OngoingSkills());
    }

    private EquipmentCollectData Weapon(int look, Rarity rarity) =>
        hero.inventoryData.AddEquipment(new(EquipmentType.Weapon, rarity, look));

    /// <summary>
    /// Gives the weapon's first learned skill a timeline that casts itself at dungeon start, and
    /// returns its id for comparison. A weapon with no skill above level 0 would make First throw.
    /// </summary>
    private SkillId AutoCast(EquipmentCollectData weapon)
    {
        var id = SkillsOf(weapon).First().Skill.SkillId;
        var asset = Timeline(At(0, new AutoCastAction { autoCastWith = "StartDungeon" }));
        asset.lifetimeInSeconds = 100;
        Define(id, asset);
        return id;
    }

    /// <summary>
    /// A null weapon gives an empty sequence, which lets the spawner ask for a second weapon that
    /// the hero may not have. Skills at level 0 are left out.
    /// </summary>
    private IEnumerable<(HeroConfig.SkillStats Skill, EquipmentSkillBonusValue Bonus)> SkillsOf(EquipmentCollectData? weapon) =>
        from info in weapon == null ? [] : EquipmentUtils.GetEquipmentSkillInfo(weapon, hero, ConfigManager)
        where info.Level > 0
        select (
            EquipmentUtils.GetSkillStats(info, hero.CharacterId(), ConfigManager)!,
            EquipmentUtils.GetSkillBonusValue(info, hero.CharacterId(), ConfigManager)!
        );

    private void Begin()
    {
        // Swap skills get bare timelines of 0.1 seconds, so a switch is over within a few steps.
        foreach (
            var skill in Tables
                .ListAllSkillOf(new(1, 1))
                .Where(skill => skill.ShowCategory() is SkillCategory.Swap or SkillCategory.AirSwap)
        )
            Define(skill.SkillId, new() { lifetimeInSeconds = 0.1f });
        PoolBody("1_1");
        character = Await(
            new PlayerSpawner(this).SpawnEntity(new(1, 1), 1, 4, 0, SpawnSource.Dungeon_System, Direction.Right, [1], EntityGroup.GROUP_A)
        );
        var root = SceneObject.Create("Battle").Add(new SwitchContextView(this));
        // The step lets OnStarted create the context, so the bindings exist before the button is
        // instantiated below that root.
        Steps(1);
        button = TemplateUtils.InstantiateTemplate(root.Owner, AssetPaths.BUTTON_SWTICH_WEAPON)!.Get<ButtonSwitchWeapon>()!;
        button.Show(character.Entity, hero);
        Steps(5);
    }

    private sealed class SwitchContextView(WeaponSwitchTests test) : ContextView
    {
        protected override void OnStarted() => Start(new SwitchContext(this, test));
    }

    private sealed class SwitchContext(ContextView view, WeaponSwitchTests test) : GameContext(view)
    {
        protected override void mapBindings()
        {
            InjectionBinder.BindValue(test.hero);
            InjectionBinder.BindValue(test.ConfigManager);
            InjectionBinder.BindValue(test.counts);
            InjectionBinder.BindValue(new OnSwitchWeaponSignal());
            CommandBinder.Bind<SwitchWeaponSignal, SwitchWeaponCmd>();
            MediationBinder.Bind<ButtonSwitchWeapon, ButtonSwitchMediator>();
        }
    }

    private sealed class PlayerSpawner(WeaponSwitchTests test)
        : EntitySpawner(test.World, test.ConfigManager, test.Map, test.Environment, test.Pool, new(), test.DungeonId, [])
    {
        protected override void AppendSpecificArgs(TemplateArgs args)
        {
            args.SetEntry(TemplateArgsName.EntityTag, EntityTag.MainCharacter);
            args.SetEntry(TemplateArgsName.MainCharacterData, test.hero);
            args.SetEntry(TemplateArgsName.AiTag, false);
            args.SetEntry(TemplateArgsName.PlayStyle, EquipmentUtils.GetWeaponStyle(test.hero, ConfigManager).ToHashSet());
            args.SetEntry(
                TemplateArgsName.SkillsStatsFromEquipments,
                test.SkillsOf(EquipmentUtils.GetMainWeapon(test.hero))
                    .Concat(test.SkillsOf(EquipmentUtils.GetSubWeapon(test.hero)))
                    .ToList()
            );
        }
    }
}
