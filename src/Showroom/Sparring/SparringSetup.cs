namespace Vitrail.Showroom;

public sealed record SparringSetup(CharacterId Caster, CharacterId Victim)
{
    /// <summary>Where the caster stands.</summary>
    public float X { get; init; } = 20;

    /// <summary>Units between the two.</summary>
    public float Distance { get; init; } = 1.8f;

    /// <summary>The caster's weapon style.</summary>
    public int Style { get; init; } = 1;

    /// <summary>A skill that the caster would otherwise get only from equipment or a buff.</summary>
    public SkillId? Granted { get; init; }

    /// <summary>Adds to what the caster is built from.</summary>
    public Action<TemplateArgs>? Equip { get; init; }
    public CombatContext.PlayMode PlayMode { get; init; }

    /// <summary>Decides which skills a companion has unlocked.</summary>
    public Rarity PetRarity { get; init; } = Rarity.Rare;
    public int VictimHealth { get; init; } = 1_000_000;
    public string Place { get; init; } = "Maps/Map4/Terrain/KilnStreet";
}
