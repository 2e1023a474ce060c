/*
 * Turns the damage system's hit and immunity events into throttled sounds. The handlers pick a
 * clip and queue a request under an interval id; Process then plays the queued requests whose
 * interval has passed and empties the queue. The sound table loads asynchronously, and until
 * Configure has run the handlers find no event and queue nothing. Throttle entries and requests
 * must both take their id from CreateIntervalId, since a request whose id has no entry plays
 * unthrottled.
 */
namespace Vitrail.Battle;

/// <summary>Plays the sounds of hits and immunity, each kind at most once per interval however many hits land.</summary>
public sealed class SfxPlayer : EntitySystemWithTime
{
    private const string AnyCharacter = "*";

    private static readonly RunState<SfxPlayer?> Latest = new(() => null);

    private readonly IntervalConfig intervalConfig = new();

    /// <summary>The first request of each interval id since the last frame.</summary>
    private readonly OrderedDictionary<string, PlaybackRequest> requests = [];
    private readonly Dictionary<string, float> lastTimePlayback = [];

    /// <summary>By character; the rest have the event's own clips.</summary>
    private readonly Dictionary<string, AudioAndCharacterId> overrides = [];

    private BeHitCombatEvent? beHitCombatEvent;
    private ImmuneCombatEvent? immuneCombatEvent;
    private float elapsed;

    public SfxPlayer(DamageSystem damageSystem)
    {
        Latest.Value = this;
        damageSystem.EntityBeHitEventHandler += OnEntityBeHit;
        damageSystem.EntityImmuneToHitEventHandler += OnEntityImmuneToHit;
        ResourceLoaderPromise
            .Load<SfxConfigContainer>(SfxConfigContainer.ResourcePath, ResourceContext.Dungeon, ResourceLoadMode.Async)
            .Then(container => Configure(container!.DeserializeToObj()))
            .Done();
    }

    /// <summary>The player of the latest battle.</summary>
    public static SfxPlayer? Instance => Latest.Value;

    /// <summary>
    /// Gives "BeHit.*" for the event's own clips and "BeHit.3_1" for an override of "3_1", so the
    /// two are timed apart.
    /// </summary>
    public static string CreateIntervalId(CombatEvent combatEvent, AudioAndCharacterId? characterOverride) =>
        $"{combatEvent.eventName}.{characterOverride?.charId ?? AnyCharacter}";

    /// <summary>Picks a random clip; null if there is none.</summary>
    public static PlaybackRequest? CreatePlaybackRequest(CombatEvent combatEvent, AudioAndCharacterId? characterOverride) =>
        PickAudioClipRandomly(characterOverride?.audioClips ?? combatEvent.audioClips) is { } clip
            ? new(CreateIntervalId(combatEvent, characterOverride), clip.audioPath, clip.volume, clip.pitch)
            : null;

    public void AddIntervalConfig(IntervalConfigEntry entry) => intervalConfig.AddEntry(entry);

    public void AddPlaybackRequest(PlaybackRequest? request)
    {
        if (request != null)
            requests.TryAdd(request.IntervalId, request);
    }

    public override void Process(float deltaTime)
    {
        elapsed += deltaTime;
        foreach (var (id, request) in requests)
        {
            // An id that has never played counts from the start of the battle, and then from its first request.
            var lastTime = lastTimePlayback.TryAdd(id, elapsed) ? 0 : lastTimePlayback[id];
            // With an interval of 1, a first request at 0.4 is muted but recorded; one at 1.2 is
            // muted too (0.8 since then), and one at 1.5 plays. Without an entry the comparison
            // with null is false, so the sound plays.
            if (elapsed - lastTime < intervalConfig.FindEntry(id)?.Interval)
                continue;
            lastTimePlayback[id] = elapsed;
            SoundManager.instance.PlaySfx(request.AudioPath, request.Volume, speed: request.Pitch);
        }
        // Muted requests are dropped here as well, not played late.
        requests.Clear();
    }

    /// <summary>
    /// Each pick from a list with clips advances the battle's random sequence, even when its
    /// request is later discarded as a duplicate or muted.
    /// </summary>
    private static AudioClipConfig? PickAudioClipRandomly(List<AudioClipConfig> clips) =>
        clips.Count > 0 ? clips[BattleUtils.RandomRangeInt(0, clips.Count)] : null;

    private void Configure(SfxConfig table)
    {
        foreach (var combatEvent in table.events)
        {
            AddIntervalConfig(new(CreateIntervalId(combatEvent, null), combatEvent.interval));
            if (combatEvent is ImmuneCombatEvent immune)
                immuneCombatEvent = immune;
            if (combatEvent is not BeHitCombatEvent beHit)
                continue;
            beHitCombatEvent = beHit;
            // A later hit event replaces the overrides of an earlier one instead of adding to
            // them.
            overrides.Clear();
            foreach (var characterOverride in beHit.overrides)
            {
                // Of several overrides for one character the first counts.
                overrides.TryAdd(characterOverride.charId, characterOverride);
                AddIntervalConfig(new(CreateIntervalId(beHit, characterOverride), beHit.interval));
            }
        }
    }

    private void OnEntityBeHit(object? sender, EntityBeHitEventArgs args)
    {
        if (beHitCombatEvent == null)
            return;
        var target = args.Target.GetComponent<SkillComponent>()!.CharacterId.StringValue;
        // A target without an override gets the event's clips, but an override with an empty clip
        // list makes its target silent.
        AddPlaybackRequest(CreatePlaybackRequest(beHitCombatEvent, overrides.GetValueOrDefault(target)));
    }

    private void OnEntityImmuneToHit(object? sender, EntityImmuneToHitEventArgs args)
    {
        if (immuneCombatEvent != null)
            AddPlaybackRequest(CreatePlaybackRequest(immuneCombatEvent, null));
    }
}
