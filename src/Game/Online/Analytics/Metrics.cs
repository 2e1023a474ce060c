using Vitrail.Online.Analytics;

namespace Vitrail.Online;

/// <summary>
/// The analytics hub. Features call an operation of one of its groups, which builds the event and hands it to the
/// receivers. No operation throws: a failure is logged.
/// </summary>
public sealed class Metrics
{
    private readonly List<Receiver> receivers = [];
    private readonly List<(string Key, Data Data)> queue = [];

    public Metrics()
    {
        Event = new(this);
        Costume = new(this);
        Aeon = new(this);
        BattlePass = new(this);
        PlayerProgress = new(this);
        Coreloop = new(this);
        ShopAndIap = new(this);
        Combat = new(this);
        General = new(this);
        Adventure = new(this);
        Recycle = new(this);
        BossPower = new();
        Resource = new(this);
        Arena = new(this);
        IAA = new(this);
        Equipment = new(this);
        BloodTower = new(this);
        BloodTowerPass = new(this);
        Hero = new(this);
        System = new(this);
        NewBossMode = new(this);
        SpecialEvent = new(this);
    }

    public EventAnalytics Event { get; }
    public CostumeAnalytics Costume { get; }
    public AeonAnalytics Aeon { get; }
    public BattlePassAnalytics BattlePass { get; }
    public PlayerProgressAnalytics PlayerProgress { get; }
    public CoreloopAnalytics Coreloop { get; }
    public ShopAnalytics ShopAndIap { get; }
    public CombatAnalytics Combat { get; }
    public GeneralAnalytics General { get; }
    public AdventureAnalytics Adventure { get; }
    public RecycleAnalytics Recycle { get; }
    public BossPowerAnalytics BossPower { get; }
    public ResourceAnalytics Resource { get; }
    public ArenaAnalytics Arena { get; }
    public IaaAnalytics IAA { get; }
    public EquipmentAnalytics Equipment { get; }
    public BloodTowerAnalytics BloodTower { get; }
    public BloodTowerPassAnalytics BloodTowerPass { get; }
    public HeroAnalytics Hero { get; }
    public SystemAnalytics System { get; }
    public NewBossModeAnalytics NewBossMode { get; }
    public SpecialEventAnalytics SpecialEvent { get; }

    public IReadOnlyList<Receiver> Receivers => receivers;

    public void AddReceiver(Receiver? receiver)
    {
        if (receiver != null)
            receivers.Add(receiver);
    }

    public void SendMetric(string key, Data data) => SendMetric(key, () => data);

    /// <summary>For data that is collected from the game's state: an error in <paramref name="collect"/> is logged, not thrown.</summary>
    public void SendMetric(string key, Func<Data> collect) =>
        Guarded(() =>
        {
            var data = collect();
            foreach (var receiver in receivers)
                receiver.Obtain(key, data);
        });

    /// <summary>Keeps an event until <see cref="SendQueuedMetrics"/>.</summary>
    public void QueueMetric(string key, Data data) => queue.Add((key, data));

    public void QueueMetric(string key, Func<Data> collect) => Guarded(() => QueueMetric(key, collect()));

    public void SendQueuedMetrics()
    {
        foreach (var (key, data) in queue)
            SendMetric(key, data);
        queue.Clear();
    }

    /// <summary>Sends only to the attribution service, bypassing its usual filter.</summary>
    public void SendMetricOnlyAppsFlyer(string key, Data data)
    {
        foreach (var receiver in receivers.OfType<Appsflyer>())
            Guarded(() => receiver.ForceObtain(key, data));
    }

    public void SendMetricOnlyFirebase(string key, Data data)
    {
        foreach (var receiver in receivers.OfType<FirebaseReceiver>())
            Guarded(() => receiver.Obtain(key, data));
    }

    /// <summary>A report that fails must not stop what it reports about.</summary>
    private static void Guarded(Action send)
    {
        try
        {
            send();
        }
        catch (Exception error)
        {
            DLog.LogException(error);
        }
    }
}
