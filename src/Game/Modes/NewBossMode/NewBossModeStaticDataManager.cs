namespace Vitrail.Modes;

/// <summary>The running season of the boss mode.</summary>
public static class NewBossModeStaticDataManager
{
    public const string DEFAULT_BUFF = "Buff10_2";
    public const string DEFAULT_DEBUFF = nameof(Trait.Poison);

    /// <summary>Until the server has sent a season, all trials pay double and bosses have no trait.</summary>
    private static readonly RunState<NewBossModeJoinServerData> newBossModeJoinServerData = new(() =>
        new() { seasonInfo = { randomBuffs = ["Buff1_1", "Buff1_2"], essenceBuff = { essence = [1, 2, 3] } } }
    );

    private static readonly RunState<int> pickedTrial = new(() => 0);

    /// <summary>The id of the trial that the player chose; 0 until then.</summary>
    public static int PickedTrial
    {
        get => pickedTrial.Value;
        set => pickedTrial.Value = value;
    }

    public static int SeasonId => Season.seasonId;

    /// <summary>UTC seconds since 1970.</summary>
    public static int EndTime => Season.endTime;

    /// <summary>The character ids of the season's bosses, in the order of their levels.</summary>
    public static string[] BossList => Season.bossConfig;

    /// <summary>The ids of the trials that pay double.</summary>
    public static int[] TrialBonusList => Season.essenceBuff.essence;

    private static NewBossModeJoinServerData.NewBossModeSeasonInfo Season => newBossModeJoinServerData.Value.seasonInfo;

    /// <summary>Takes the reply of a join. A new season drops the hero's progress.</summary>
    public static void UpdateBossModeServerData(MainCharacterData hero, NewBossModeJoinServerData reply)
    {
        newBossModeJoinServerData.Value = reply;
        NewBossModeUtils.UpdateTicket(hero, reply.currentTicket, reply.buyTicketPerDay, reply.freeAdsPerDay);
        if (hero.newBossModeData.seasonId == SeasonId)
            return;
        hero.newBossModeData.seasonId = SeasonId;
        hero.newBossModeData.ClearSeason();
    }

    /// <summary>What helps the heroes, as category and number with level.</summary>
    public static string GetBuff() =>
        Season switch
        {
            { randomBuffs: [var drawn, ..] } => drawn,
            { buffConfig: [var first, ..] } => first,
            _ => DEFAULT_BUFF,
        };

    /// <summary>What helps the bosses: the name of a <see cref="Trait"/>.</summary>
    public static string GetDebuff() =>
        Season switch
        {
            { randomBuffs: [_, var drawn, ..] } => drawn,
            { debuffConfig: [var first, ..] } => first,
            _ => DEFAULT_DEBUFF,
        };

    public static void SetBuff(string buff, string debuff) => Season.randomBuffs = [buff, debuff];
}
