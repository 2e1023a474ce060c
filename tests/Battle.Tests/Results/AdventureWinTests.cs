/*
 * Checks what the win screens pay, save and lead to, in adventure, trial, tower and instant clear.
 * Most tests enter a battle with the shared hero, dispatch a win signal and compare his belongings
 * before and after, through either Possessions or single balances. Win wraps the usual start and
 * leaves the win popup open for its buttons to be pressed. Several tests also edit the node's
 * configuration, so that drops become certain and can be counted.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public class AdventureWinTests : BattleSceneRun
{
    private const int DefenceEssence = 30012,
        AllEssences = 30013,
        AnyEssence = 30014;

    private static readonly DungeonId FirstNode = new("4_1_Normal");

    private readonly MainCharacterData hero;

    public AdventureWinTests() => hero = BattleLauncher.CreateHero();

    /// <summary>
    /// Looked up in the scene on each read, so it turns null once the popup is gone, and the waits
    /// rely on that.
    /// </summary>
    private static DungeonWinPopup? Popup => Scenes.FindFirst<DungeonWinPopup>();
    private ConfigManager Config => Battle.Get<ConfigManager>();
    private int Stamina => Numbers.ToInt(hero.StaminaKeyData.CurrentKeyNow());

    [Fact]
    public void A_played_win_pays_unlocks_and_enters_the_next_node_once()
    {
        Battle.Enter(FirstNode, hero);
        var level = hero.level;
        FightUntil(() => Battle.Result == DungeonResult.Completed);
        Battle.StepUntil(() => Popup != null);

        var node = hero.worldMapData.GetNodeProgress(FirstNode);
        Assert.Equal((NodeStatus.ThreeStar, true), (node.status, node.wasReceivedFirstTimeReward));
        Assert.Equal(Battle.Get<DungeonDataManager>().BattleTime, node.nodeBestRunInfo.battleTime);
        Assert.Equal(new("4_2_Normal"), Battle.Get<MainCharacterData>().newDungeonUnlocked);
        Assert.True(hero.level > level);
        Assert.False(Popup!.btn_retry!.Owner.Active);

        // Both are taken before the first press: the stamina as the base for the cost, and the
        // button because the popup may close in between.
        var (stamina, next) = (Stamina, Popup.btn_next!);
        Press(next);
        // The second press must not charge again; the stamina check below allows for one payment
        // only.
        Press(next);
        Battle.StepUntil(() => Popup == null && Battle.IsRunning);
        Assert.Equal(new("4_2_Normal"), Battle.Driver.dungeonId);
        Assert.Equal(stamina - Config.GetConfig<DungeonConfig>().FindNode(Battle.Driver.dungeonId).costStamina, Stamina);
        Assert.Equal(1, Clock.Scale);
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void The_save_holds_every_reward_once_at_every_moment_of_the_win_screens()
    {
        // Brings the hero close to the next level, so that the win raises it and the level-up
        // popup asserted at the end appears.
        hero.AddLevel(0.9f);
        Battle.Enter(FirstNode, hero);
        var saves = Battle.Get<SaveAndLoadController>();
        saves.SetTarget(Battle.Get<UserData>());
        var pieces = hero.inventoryData.GetAllEquipmentCollectDatas().Count;
        // Adds an item to the rewards of the battle, so the number of pieces must grow as well as
        // blood and experience.
        Battle.Get<DungeonDataManager>().AddRewardObtained(new EquipmentRewardLogic(new(EquipmentType.Helmet, Rarity.Rare, 203)));

        // Read without a save of the test's own: even a crash in the next frame loses nothing.
        Battle.Get<OnAdventureWinSignal>().Dispatch();
        var granted = Possessions(saves.LoadUserData().GetCurrentCharacter()!);
        Assert.Equal(Possessions(hero), granted);
        Assert.True(granted.Pieces > pieces);

        // The same win is announced a second time and must grant nothing, as every later save is
        // compared with the first snapshot.
        Battle.Get<OnAdventureWinSignal>().Dispatch();
        // Steps through the win screens a second at a time and forces a save at each stop, so a
        // reward paid late or twice by a popup would show up as a difference.
        for (var seconds = 0; seconds < 8; seconds++)
        {
            Battle.Step(60);
            saves.ForceSave();
            Assert.Equal(granted, Possessions(saves.LoadUserData().GetCurrentCharacter()!));
        }
        Assert.NotNull(Scenes.FindFirst<LevelUpPopup>());
    }

    [Fact]
    public void A_repeated_win_at_the_highest_level_pays_only_blood_and_keeps_the_better_stars()
    {
        var id = new DungeonId("4_2_Hard");
        // At the highest level a win has no experience left to give, which is why the level in the
        // comparison below stays the same.
        hero.level = ExpUtilities.GetMaxLevel(Config, hero.CharacterId());
        Win(id);
        var before = Possessions(hero);
        var stamina = Stamina;

        Press(Popup!.btn_retry!);
        Battle.StepUntil(() => Popup == null && Battle.IsRunning);
        // Makes the second run very long before it is won; the three stars of the first run must
        // still be kept.
        Battle.Driver.GetSystem<DungeonTimerSystem>().OverrideSetDeltaTime(1000);
        Battle.Get<OnAdventureWinSignal>().Dispatch();

        var node = Config.GetConfig<DungeonConfig>().FindNode(id);
        var progress = hero.worldMapData.GetNodeProgress(id);
        // Everything but blood is copied from the earlier snapshot, so a change in level, soul,
        // pieces or highest node fails as well.
        Assert.Equal(before with { Blood = before.Blood + node.blood }, Possessions(hero));
        Assert.Equal((stamina - node.costStamina, 2), (Stamina, progress.nodeCombatLogInfo.tryCount));
        Assert.Equal([true, true, true], progress.starCompleted);
    }

    [Fact]
    public void A_win_counts_every_bonus_of_the_equipment_once_and_shows_what_it_paid()
    {
        const int steps = 11;
        Battle.Enter(FirstNode, hero);
        var node = Config.GetConfig<DungeonConfig>().FindNode(FirstNode);
        var ring = Wear(EquipmentType.Ring, 602);
        // Wears each look that the node lists as its bonus equipment, pairing slots and looks by
        // position.
        foreach (var (slot, look) in node.bonusEquipmentType.Zip(node.bonusEquipment))
            Wear(slot.ToEquipmentType(), look);
        hero.inventoryData.ReplaceSubStats(
            ring,
            [
                new(Rarity.Uncommon) { statType = StatType.BloodShardBonus, enhance = steps },
                new(Rarity.Magic) { statType = StatType.EssenceScale, enhance = 1 },
            ]
        );
        // Marks the first-clear reward as already taken, so that it does not mix with the amounts
        // measured below.
        hero.worldMapData.GetNodeProgress(FirstNode).ReceiveFirstTimeReward();
        var essence = new EquipmentEssenceId(EquipmentEssenceType.Atk, Rarity.Common);
        Battle.Get<DungeonDataManager>().AddRewardObtained(new EquipmentEssenceRewardLogic(essence, 1000));
        var percent = SubStatsUtils.FindSubStatOfAllEquipmentEquipped(StatType.BloodShardBonus, hero, Config);
        Assert.True(percent > 3);

        var (blood, exp) = (hero.GetBlood(), 0);
        // The expected experience is worked out before the win, while the hero is still at his
        // starting level.
        var instantly = new InstantClearLogic(hero, Config, node);
        var expected = instantly.GetExpObtained();
        Battle
            .Get<AddRewardFromItemInfoSignal>()
            .AddListener(grant => exp += grant.ItemInfos.OfType<ExpRewardLogic>().Sum(each => each.Quantity()));
        Battle.Get<OnAdventureWinSignal>().Dispatch();
        Battle.StepUntil(() => Popup != null);

        var paid = hero.GetBlood() - blood;
        // The node's bonus of 0.1 and the equipment's percentage are added, not multiplied, and
        // the cast drops the fraction: 57.5 would be paid as 57.
        Assert.Equal((int)(node.blood * (1.1f + percent / 100)), paid);
        Assert.Equal($"{paid}", Popup!.Owner.FindDeepChild("lb_soul")!.Get<Label>()!.Text);
        Assert.Equal(expected, exp);
        // The slack of 1 allows for a fraction lost in rounding.
        Assert.True(exp >= node.exp * 1.1f - 1);
        // The battle pays exactly the amount that was added, without applying the ring's essence
        // bonus.
        Assert.Equal(1000, hero.inventoryData.GetEquipmentEssenceCollectData(essence).Quantity);

        // An instant clear knows the equipment's own bonuses only, and they raise its essences too.
        (node.essenseDropChance, node.maxEssenseDrop, node.equipmentDropChance) = ([1], [1000], [0, 0]);
        hero.level = ExpUtilities.GetMaxLevel(Config, hero.CharacterId());
        blood = hero.GetBlood();
        Battle.Get<ShowInstantClearDungeonPopupSignal>().Dispatch(hero.worldMapData.GetNodeProgress(FirstNode));
        // Here the factor of 1.1 is absent, and only the bonus part is rounded before it is added
        // to the node's blood.
        Assert.Equal(node.blood + Numbers.Round(node.blood * percent / 100), hero.GetBlood() - blood);
        // The win left 1000 and the drop row gives another 1000, so a sum above 2000 proves that
        // the essence bonus was applied.
        Assert.True(hero.inventoryData.equipmentEssenceCollectDatas.Values.Sum(stack => stack.Quantity) > 2000);
    }

    [Fact]
    public void The_popup_stays_when_the_next_battle_cannot_be_paid()
    {
        Win(FirstNode);
        // Spends everything left, so the next battle cannot be paid and no scene may start
        // loading.
        hero.StaminaKeyData.ConsumeKey(Stamina);
        Press(Popup!.btn_next!);
        Assert.NotNull(Scenes.FindFirst<BuyStaminaKeyPopup>());
        Assert.False(Battle.Get<SceneLoader>().IsLoading);

        // The win popup has outlived the refusal, and its exit still leads back to the main scene
        // with the adventure popup due.
        Press(Popup.btn_exit);
        Assert.True(Battle.Get<SceneLoader>().IsLoading);
        Assert.Equal(PopupKey.Adventure, Battle.Get<GlobalData>().GetPopupShowAfterLoadMainScene());
    }

    [Fact]
    public void The_video_bonus_of_a_first_clear_is_paid_only_after_the_video()
    {
        Win(FirstNode);
        var offer = Scenes.FindFirst<DungeonFirstTimeAdsBonusContainer>()!.Owner.FindChild("btn_ads")!;
        Battle.StepUntil(() => offer.Active);
        // Replaces the ads with local ones whose break lasts half a second.
        _ = new AdsController(GameContext.First.InjectionBinder, null, new LocalAds { BreakSeconds = 0.5f });
        var blood = hero.GetBlood();

        Press(offer.Get<Button>()!);
        // Closing the break early cancels the video: the offer stays and nothing is paid.
        Scenes.FindFirst<AdBreakPopup>()!.Hide();
        Assert.Equal((true, blood), (offer.Active, hero.GetBlood()));
        // This time the break is left to run. The offer disappears at once, but the blood arrives
        // only by the time the reward popup is shown.
        Press(offer.Get<Button>()!);
        Assert.Equal((false, blood), (offer.Active, hero.GetBlood()));
        Battle.StepUntil(() => Scenes.FindFirst<RewardPopup>() != null);

        var info = Config.GetConfig<DungeonFirstTimeRewardConfig>().GetFirstTimeReward(FirstNode)!;
        // Only the last entry of the value and quantity lists counts for the bonus, multiplied by
        // AdsMultiple.
        Assert.Equal(blood + info.Value[^1] * info.Quantity[^1] * info.AdsMultiple, hero.GetBlood());
    }

    [Fact]
    public void A_trial_is_paid_once_and_before_its_victory_sequence()
    {
        NewBossModeStaticDataManager.PickedTrial = 1;
        Battle.Enter(new("100_1_Normal"), hero);
        var grants = 0;
        // Counts granted items from before the win, so a payment made during the dispatch is
        // included.
        Battle.Get<AddRewardFromItemInfoSignal>().AddListener(grant => grants += grant.ItemInfos.Count);
        var result = Battle.Get<DungeonDataManager>().GetBossModeWinParameter(1, Difficulty.Normal);

        Battle.Get<PlayDungeonWinEffectSignal>().Dispatch(result);
        // No step has run yet, so the whole reward must have been granted before the sequence
        // starts to play. The same count is checked again after the exit.
        Assert.Equal(result.firstTimeRewards.Count, grants);
        Battle.Step(360);
        Press(Assert.IsType<BossModeDungeonWinPopup>(Popup).btn_exit);
        Assert.Equal(result.firstTimeRewards.Count, grants);
        Assert.Equal(PopupKey.BossMode, Battle.Get<GlobalData>().GetPopupShowAfterLoadMainScene());
    }

    [Fact]
    public void A_tower_room_leads_to_the_buff_choice_of_the_next()
    {
        Battle.Enter(new("1000_104_Normal"), hero);
        var choices = 0;
        Battle.Get<ShowSelectBuffBloodTowerSignal>().AddListener(() => choices++);
        Battle.Get<PlayDungeonWinEffectSignal>().Dispatch(Battle.Get<DungeonDataManager>().GetBloodTowerWinParameter(isFirstWin: true));
        Battle.StepUntil(() => Popup != null, maxSeconds: 1);

        Popup!.ExecuteBack();
        // Leaving room 104 must ask for a buff once, store node 105 as the last entered and give 5
        // as the room parameter.
        Assert.Equal(
            (1, 105, 5),
            (choices, hero.newBloodTowerData.lastdungeonIdEnter!.NodeId, NewBloodTowerUtils.GetRoomStartBloodTowerParameter())
        );
    }

    [Fact]
    public void An_instant_clear_draws_each_drop_row_and_leaves_the_node_untouched()
    {
        BattleLauncher.BindPlayer(hero);
        var node = Config.GetConfig<DungeonConfig>().FindNode(FirstNode);
        var source = Config.GetConfig<DungeonConfig>().FindNode(new("4_12_Normal"));
        (node.equipmentId, node.equipmentDropChance, node.maxEquipmentDrop) = (
            [source.equipmentId[0], source.equipmentId[0]],
            [1, 0],
            [2, 5]
        );
        (node.essenseId, node.essenseDropChance, node.maxEssenseDrop) = ([DefenceEssence], [1], [3]);
        foreach (var (slot, look) in node.bonusEquipmentType.Zip(node.bonusEquipment))
            Wear(slot.ToEquipmentType(), look);
        var rewards = new InstantClearLogic(hero, Config, node).Calculate().rewards;
        // The first equipment row gives 2 × 1 = 2 pieces and the second 5 × 0 = 0. The list is
        // therefore the blood, one stack of 3 essences and two single pieces.
        Assert.Equal([node.blood, 3, 1, 1], rewards.Select(reward => reward.Quantity()));
        Battle.Get<ShowNodeInfoPopupSignal>().Dispatch(new(FirstNode));
        // The instant clear promises the plain node blood, even though the recommended equipment
        // is worn; what that equipment adds in a battle is shown as a separate amount.
        Assert.Equal([$"{node.blood}", $"{ClearEarnings.GetBlood(hero, node, Config) - node.blood}"], PromisedBlood());
        var promised = Scenes.Find("table_obtainable")!.GetAllInChildren<ItemView>().Select(view => view.sp_icon.SpriteName);
        // Both lists are reduced to distinct icons, because the two equal pieces share one.
        Assert.Equal(rewards.Select(reward => reward.IconName(hero.CharacterId(), Config)).Distinct(), promised.Distinct());

        // A drop of all types is listed as each of them.
        (node.essenseId, node.maxEssenseDrop) = ([AnyEssence, AllEssences], [2, 3]);
        Battle.Get<ShowNodeInfoPopupSignal>().Dispatch(new(FirstNode));
        // The first view is skipped. The row of all types expands to three entries of 3 and comes
        // before the single entry of 2, although it is second in the configuration.
        Assert.Equal(
            ["3", "3", "3", "2"],
            Scenes.Find("table_obtainable")!.GetAllInChildren<ItemView>().Skip(1).Take(4).Select(view => view.lb_quantity.Text)
        );

        // Just below level 2, so the experience of one clear is enough to cross it.
        hero.level = 1.99f;
        var before = Possessions(hero);
        var progress = hero.worldMapData.GetNodeProgress(FirstNode);
        Battle.Get<ShowInstantClearDungeonPopupSignal>().Dispatch(progress);
        Assert.Equal(before.Pieces + 2, Possessions(hero).Pieces);
        Assert.True(hero.level > 2);
        // An instant clear pays but does not mark the node as completed.
        Assert.Equal(NodeStatus.Unlocked, progress.status);

        // The new level is announced at once.
        Scenes.FindFirst<InstantClearDungeonPopup>()!.Hide();
        Battle.StepUntil(() => Scenes.FindFirst<LevelUpPopup>() != null);

        // By an instant clear, and what a battle adds for the recommended equipment.
        string[] PromisedBlood() =>
            [
                .. from table in (string[])["table_obtainable", "table_battle"]
                from view in Scenes.Find(table)!.GetAllInChildren<ItemView>()
                where view.Owner.Active && view.sp_icon.SpriteName == CountedReward.Blood.Icon
                select view.lb_quantity.Text,
            ];
    }

    /// <summary>
    /// A snapshot held in a record, so two of them are equal when every value in them is equal,
    /// even if one hero was loaded from a save.
    /// </summary>
    private static Owned Possessions(MainCharacterData data) =>
        new(
            data.level,
            data.GetBlood(),
            data.GetSoul(),
            data.inventoryData.GetAllEquipmentCollectDatas().Count,
            data.worldMapData.GetHighestNodePlayable()!.dungeonId.StringValue
        );

    private static void Press(Button button) => button.Clicked.Raise(button.Owner);

    /// <summary>
    /// The piece must be in the inventory before the preset can equip it, so the one returned by
    /// AddEquipment is passed on.
    /// </summary>
    private EquipmentCollectData Wear(EquipmentType slot, int look)
    {
        var piece = hero.inventoryData.AddEquipment(new(slot, Rarity.Uncommon, look));
        hero.pvePresetData.EquipEquipment(piece);
        return piece;
    }

    /// <summary>
    /// Wins without fighting: the signal is dispatched right after entry, and the call returns once
    /// the popup exists.
    /// </summary>
    private void Win(DungeonId id)
    {
        Battle.Enter(id, hero);
        Battle.Get<OnAdventureWinSignal>().Dispatch();
        Battle.StepUntil(() => Popup != null);
    }

    private sealed record Owned(float Level, int Blood, int Soul, int Pieces, string HighestNode);
}
