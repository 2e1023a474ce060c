namespace Vitrail.Progress;

/// <summary>Carries the number of levels to buy.</summary>
public sealed class BuyBattlePassLevelSignal : Signal<int>;

public sealed class BuyBattlePassLevelCmd : AbsBattlePassCmd
{
    [Inject]
    private int Level { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    public override void Execute()
    {
        if (Level < 1 || Level > Table.MaxLevel - CurrentLevel)
            return;
        var price = Level * BattlePassUtils.BUY_LEVEL_PRICE;
        CheckAndConsumeResourcesSignal.Dispatch(new(ResourcesType.Soul, price, ConsumeReason.BuyLevelBattlePass, Raise));
    }

    /// <summary>Ends at the threshold of the new level, whatever was earned within the old one.</summary>
    private void Raise()
    {
        var gained = Table.FindExp(CurrentLevel + Level) - Pass.Exp;
        Pass.AddExp(gained);
        SaveAndRefresh();
        Metrics.BattlePass.SendBattlePassExpIn(Hero, ConfigManager, "Purchase", gained);
    }
}
