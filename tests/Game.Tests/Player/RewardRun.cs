/*
 * Sets up what reward and price tests need: loaded tables, a hero owned by a player, and the
 * shared bindings that the commands ask for. The constructor works in a fixed order, since the
 * hero is created from the tables and the bindings hand out the finished objects. Tests then grant
 * rewards through Grant, detect saves through IsSaved and read logged trouble from Problems.
 */
namespace Vitrail.Game.Tests;

/// <summary>A current hero with all tables and commands, but without the rest of the game.</summary>
public abstract class RewardRun : PopupRun
{
    private readonly SaveAndLoadController saving;

    protected RewardRun()
    {
        saving = new();
        var loaded = Tables.Init(ResourceContext.OutOfDungeon, ResourceLoadMode.Instantly);
        // Loading advances only while the run is stepped, and the hero below needs the finished
        // tables.
        while (loaded.IsPending)
            Run.Step();
        Hero = UserDataUtils.CreateCharacter(1, 1, Tables);
        // The 10 is the maximum that the key tests expect.
        foreach (var keys in new[] { Hero.goldenCardData, Hero.vantleTicketData, Hero.wingTokenData })
            keys.SetupConfig(10, 3600, enableAuto: false);
        Player.AddNewChar(Hero);
        saving.SetTarget(Player);
        Binder.BindShared(Tables);
        Binder.BindShared(Hero);
        Binder.BindShared(Player);
        Binder.BindShared(new GlobalData());
        Binder.BindShared(new Metrics());
        Binder.BindShared(saving);
        Binder.BindShared(new DissembleEquipmentManager(Tables));
        Binder.BindShared(new TutorialManager(Player, enable: false));
        // Subscribed last, so entries logged during the setup above are not counted as problems of
        // a test.
        Log.Written += entry => Problems.AddRange(entry.Level == LogLevel.Info ? [] : [entry.Text]);
    }

    protected ConfigManager Tables { get; } = new();
    protected UserData Player { get; } = new();
    protected MainCharacterData Hero { get; }

    /// <summary>Warnings and errors in the log.</summary>
    protected List<string> Problems { get; } = [];

    protected CharacterId HeroId => Hero.CharacterId();

    protected override void MapBindings(GameContext context)
    {
        CrossContextBindingConfig.MapBindings(context);
        context.InjectionBinder.BindShared(new PopupManager());
        context.InjectionBinder.BindShared(new WaitResponseManager());
        InternetManager.Init(context.InjectionBinder);
    }

    /// <summary>Whether a save was requested since the last call.</summary>
    protected bool IsSaved()
    {
        // Moves time on by the whole save delay so that a requested save falls due, then flushes
        // the queue so that the file exists before it is looked for. Deleting it resets the answer
        // for the next call.
        saving.OnSimTime(SaveAndLoadController.DELAY_SAVE);
        Run.Step();
        FileWriteQueue.Flush();
        var isSaved = File.Exists(saving.FilePath);
        File.Delete(saving.FilePath);
        return isSaved;
    }

    /// <summary>Returns what the hero received.</summary>
    protected List<AbsRewardLogic> Grant(AddReason reason, params List<AbsRewardLogic> rewards)
    {
        // Filled by the callback during Dispatch. Random rewards appear here as the items drawn,
        // and failed ones are missing.
        List<AbsRewardLogic> all = [];
        Binder
            .GetInstance<AddRewardFromItemInfoSignal>()
            .Dispatch(new AddRewardParameter(rewards, () => { }, false, reason).ListenRewardAfterGenerate(all.AddRange));
        return all;
    }
}
