namespace Vitrail.Playtest;

/// <summary>One battle to play.</summary>
/// <param name="Style">The weapon in hand: 1 curved, 2 straight, 3 great.</param>
/// <param name="HasPair">Otherwise he wears that weapon alone, and the battle judges its style.</param>
/// <param name="Power">A multiple of the node's recommended power.</param>
/// <param name="Rival">The power of a duel's opponent, as a multiple of the hero's.</param>
/// <param name="HasWaves">Without them, the foes before a boss fall as they appear, and the hero meets it unhurt.</param>
/// <param name="Trait">The season's trait, in a battle of the boss trial.</param>
internal sealed record Trial(
    string Node,
    int Hero,
    int Style,
    bool HasPair,
    BotKind Bot,
    int Seed,
    double Power,
    double Rival,
    bool HasWaves,
    bool IsTraced,
    Trait? Trait
);

internal enum Outcome
{
    Won,
    Lost,
    Stuck,

    /// <summary>The battle could not be entered, or its process ended.</summary>
    Broken,
}

internal sealed record TrialResult(Trial Trial, Outcome Outcome)
{
    public int Power { get; init; }
    public int Seconds { get; init; }

    /// <summary>Fractions of the hero's maximum health.</summary>
    public float HealthLeft { get; init; }
    public float DamageTaken { get; init; }
    public int Stars { get; init; }

    /// <summary>From the boss's appearance on; 0 without one.</summary>
    public int BossSeconds { get; init; }

    /// <summary>What the hero lost of his health to the boss, and what it has left of its own.</summary>
    public float BossDamage { get; init; }
    public float BossHealth { get; init; }

    /// <summary>The longest time without a living foe or a collected rune.</summary>
    public float QuietSeconds { get; init; }

    /// <summary>The fraction of the foes' lifetimes that they spent hidden behind another foe.</summary>
    public float Stacked { get; init; }
    public List<string> Errors { get; init; } = [];
    public List<string> Trace { get; init; } = [];
}
