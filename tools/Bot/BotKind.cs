namespace Vitrail.Bot;

/// <summary>
/// How a bot plays. Those from Mashing on are blind: up to a boss they play like the careless one, and then fight it by one habit,
/// whatever it does. The sweeping one fights all foes by its habit.
/// </summary>
public enum BotKind
{
    /// <summary>Notices every warning and shot.</summary>
    Careful,

    /// <summary>Notices them half of the time.</summary>
    Casual,

    /// <summary>Never notices them, so it never dodges.</summary>
    Careless,

    /// <summary>Pushes towards the boss and attacks without a pause.</summary>
    Mashing,

    /// <summary>Jumps and attacks in turn, which keeps it in the air.</summary>
    Hopping,

    /// <summary>Dashes through the boss in a fixed rhythm, and attacks in between.</summary>
    Dashing,

    /// <summary>Gets behind the boss every five seconds, and attacks from there.</summary>
    Backstabbing,

    /// <summary>Like mashing, but with the attack button alone.</summary>
    Tapping,

    /// <summary>Pushes towards the boss and holds the attack button for a second at a time, which charges each attack.</summary>
    Holding,

    /// <summary>Attacks five times a second, and dashes after each hit.</summary>
    Alternating,

    /// <summary>Dashes and attacks in turn, so that each blow is a dash attack.</summary>
    Rushing,

    /// <summary>Attacks, jumps and dashes in an order and rhythm that are drawn at random by the game's seed.</summary>
    Drumming,

    /// <summary>Strikes three times to each side in turn as soon as any foe is near, wherever it stands.</summary>
    Sweeping,
}
