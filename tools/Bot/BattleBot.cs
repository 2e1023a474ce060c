namespace Vitrail.Bot;

/// <summary>
/// Plays the running battle through the keyboard. It sees what a player sees, one reaction time late, and knows no foe or
/// skill by name.
/// </summary>
public sealed class BattleBot : IDisposable
{
    public const int FramesPerSecond = 60;
    public const float ReactionSeconds = 0.3f;

    /// <summary>A battle is stuck when no foe has appeared or reached a new low of health for so long.</summary>
    private const float StuckSeconds = 45;

    /// <summary>A casual bot is attentive for so long, and then distracted for as long.</summary>
    private const float AttentionSeconds = 3;

    private readonly DungeonLogicBehaviour driver;
    private readonly BotKind kind;
    private readonly Queue<Sight> unprocessed = new(Enumerable.Repeat(Sight.Empty, Numbers.Round(ReactionSeconds * FramesPerSecond)));
    private readonly Dictionary<long, float> lowestHealth = [];
    private readonly Hands hands = new();
    private readonly Eyes eyes;
    private readonly Defence defence;
    private readonly Offence offence;
    private int frames;
    private float lastProgress;

    public BattleBot(DungeonLogicBehaviour driver, BotKind kind)
    {
        this.driver = driver;
        this.kind = kind;
        eyes = new(driver.World);
        defence = new(hands);
        offence = new(hands, defence, Habit.Of(kind, hands));
    }

    /// <summary>Real seconds played, including pauses for entrances and slow motion.</summary>
    public float Seconds => (float)frames / FramesPerSecond;
    public bool IsStuck => Seconds - lastProgress > StuckSeconds;
    public bool IsDone => IsStuck || !driver.Owner.IsAlive || driver.dungeonLogic.Result != DungeonResult.Undefined;

    private bool IsAttentive => kind == BotKind.Careful || kind == BotKind.Casual && (int)(Seconds / AttentionSeconds) % 2 == 0;

    /// <summary>Call once before every frame.</summary>
    public void Play()
    {
        frames++;
        if (driver.LiveHero is { } hero)
        {
            var sight = eyes.Look(hero);
            unprocessed.Enqueue(IsAttentive ? sight : sight.WithoutDangers);
            var now = new Situation(hero, unprocessed.Dequeue(), Seconds);
            NoteProgress(now.Sight);
            if (!defence.Evade(now))
                offence.Act(now);
        }
        hands.Apply();
    }

    public void Dispose() => hands.ReleaseAll();

    private void NoteProgress(Sight sight)
    {
        foreach (var foe in sight.Creatures)
        {
            if (foe.Kind != CreatureKind.Foe || foe.Health >= lowestHealth.GetValueOrDefault(foe.Id, float.MaxValue))
                continue;
            lowestHealth[foe.Id] = foe.Health;
            lastProgress = Seconds;
        }
    }
}
