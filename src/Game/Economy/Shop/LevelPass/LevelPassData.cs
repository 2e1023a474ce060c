using System.Text.Json.Serialization;

namespace Vitrail.Economy;

/// <summary>The level pass of a hero: three tiers, each with a normal and a premium pass.</summary>
public sealed class LevelPassData
{
    private const int Levels = 100,
        Tiers = 3;

    /// <summary>What was claimed, by level.</summary>
    [JsonInclude]
    private Dictionary<string, Pack> packs = [];

    /// <summary>What was bought, by tier; absent until <see cref="Init"/>.</summary>
    [JsonInclude]
    private bool[]? levelPassNormal;

    [JsonInclude]
    private bool[]? levelPassPremium;

    public bool FirstUnlockFeature;

    /// <summary>The highest level for which the pass was announced.</summary>
    public int LevelNotify;

    [JsonIgnore]
    public int TotalItem => packs.Count;

    public void Init()
    {
        for (var level = 1; level <= Levels; level++)
            packs.TryAdd($"{level}", new());
        levelPassNormal = new bool[Tiers];
        levelPassPremium = new bool[Tiers];
    }

    public bool HasClaimNormal(int level) => packs.GetValueOrDefault($"{level}") is { Normal: true };

    public bool HasClaimPremium(int level) => packs.GetValueOrDefault($"{level}") is { Premium: true };

    public void ClaimNormal(int level) => packs[$"{level}"].Normal = true;

    public void ClaimPremium(int level) => packs[$"{level}"].Premium = true;

    public bool HasPurchase(int tier, bool isNormal) => Bought(isNormal)?[tier] ?? false;

    public void Purchase(int tier, bool isNormal)
    {
        if (Bought(isNormal) == null)
            Init();
        Bought(isNormal)![tier] = true;
    }

    private bool[]? Bought(bool isNormal) => isNormal ? levelPassNormal : levelPassPremium;

    public sealed class Pack
    {
        public bool Normal;
        public bool Premium;
    }
}
