using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class HeroSelectionTests : LobbyRun
{
    private static UserData Player => Shared<UserData>();

    private static string Buttons => string.Join(' ', new[] { "btn_play", "btn_create", "btn_try" }.Where(IsShown));

    [Fact]
    public void An_earned_hero_is_created_and_starts_in_the_first_battle()
    {
        Lobbies.Win(Hero, WorldMapUtils.NUM_OF_NODE_IN_MAP);
        OpenSelection();
        Assert.Equal("btn_play", Buttons);
        Press("tabDurud");
        Assert.Equal("btn_create", Buttons);
        Press("btn_create");

        var durud = Shared<MainCharacterData>();
        Assert.Equal([Hero, durud], Player.mainCharacterDatas);
        Assert.Equal((2, 2, "Durud"), (durud.groupId, Player.currentSelectId, durud.displayName));
        Assert.Equal([1, 2], Player.charactersUnlock);
        Assert.True(durud.StaminaKeyData.CurrentKeyNow() > 0 && durud.achievementData.QuestDateTime.IsStarted);
        Assert.Equal("4_1_Normal", Shared<DungeonId>().StringValue);
    }

    [Fact]
    public void A_locked_hero_is_tried_in_the_chosen_style_and_leaves_no_record()
    {
        OpenSelection();
        Press("tabDazave");
        Assert.Equal("btn_try", Buttons);
        Assert.EndsWith("(Normal)", TextOf("lb_lock"));
        Press("tabWeaponStyle2");
        Assert.Equal("Rapier and Lantern", TextOf("lb_styleName"));
        Press("btn_try");
        StepUntilShown<UserButtonInputLayout>();

        var guest = GameContext.First.InjectionBinder.GetInstance<MainCharacterData>(
            EntryContextInjectionName.MainCharacterDataEnterDungeon
        );
        Assert.Equal((5, 2), (guest.groupId, EquipmentUtils.GetWeaponStyle(guest, Shared<ConfigManager>())[0]));
        Assert.Equal("Dazave", Scenes.FindFirst<MainInfoView>()!.Owner.FindDeepChild("lb_name")!.Get<Label>()!.Text);
        Assert.Equal([Hero], Player.mainCharacterDatas);
        Assert.Equal([1], Player.charactersUnlock);
        AssertNoErrors();
    }

    [Fact]
    public void Playing_another_hero_rebinds_it_and_going_back_keeps_the_current_one()
    {
        Lobbies.Win(Hero, 1);
        EnterLobby();
        var zoriv = BattleLauncher.CreateHero(groupId: 3);
        Lobbies.Win(zoriv, 1);
        Player.AddNewChar(zoriv);
        Player.SetUnlockCharacter(Character.Zoriv);
        Player.SetSelectCharacter(Hero.createId);

        foreach (var (button, expected) in new[] { ("btn_back", Hero), ("btn_play", zoriv) })
        {
            Binder.GetInstance<LoadCharacterSelectionSceneSignal>().Dispatch();
            StepUntilShown<CharacterSelectionPopup>();
            Press("tabZoriv");
            Press(button);
            StepUntilShown<MainScenePopup>();
            Assert.Same(expected, Player.GetCurrentCharacter());
            Assert.Equal(expected.displayName, TextOf("lb_heroName"));
            Assert.True(expected.vantleTicketData.MaxKey > 0, "Tickets above the limit are lost");
        }
        AssertNoErrors();
    }

    [Fact]
    public void Every_style_tab_previews_a_weapon_of_its_style()
    {
        OpenSelection();
        var shown = 0;
        Binder
            .GetInstance<UpdateCharacterSelectionModelSignal>()
            .AddListener((group, weapon) => shown = CharacterSelectionModel.StyleOf(weapon, group, Shared<ConfigManager>()));
        foreach (var hero in Enum.GetValues<Character>().Except([Character.Davoziv]))
        {
            Press($"tab{hero}");
            for (var style = 1; style <= 3; style++)
            {
                Press($"tabWeaponStyle{style}");
                Assert.Equal((hero, style), (hero, shown));
            }
        }
        AssertNoErrors();
    }

    [Fact]
    public void A_chosen_hero_makes_his_entrance_but_another_weapon_only_changes_hands()
    {
        OpenSelection();
        Press("tabZoriv");
        Step(20);
        Assert.Equal(["Entrance_1"], Clips());
        Press("tabWeaponStyle3");
        Step(5);
        Assert.Equal(["Idle_Relax_3"], Clips());

        static IEnumerable<string> Clips() => Scenes.FindFirst<ModelPreview>()!.Owner.GetInChildren<ClipPlayer>()!.PlayingNames;
    }

    private void OpenSelection()
    {
        EnterLobby();
        Binder.GetInstance<LoadCharacterSelectionSceneSignal>().Dispatch();
        StepUntilShown<CharacterSelectionPopup>();
    }
}
