namespace Vitrail.Player;

/// <summary>The seeds of draws that a player could otherwise repeat by loading again.</summary>
public sealed class RandomSeedData
{
    public AbsRandomSeedData shopCardRandomSeedData = new();
    public AbsRandomSeedData craftRandomSeedData = new();

    /// <summary>Written a second time under this name, never read.</summary>
    public AbsRandomSeedData CraftRandomSeedData => craftRandomSeedData;

    public void SetTimeCreateCharacter(int time) => shopCardRandomSeedData.timeCreateCharacter = time;
}

/// <summary>A sequence of seeds for each kind of draw, counted up from the time at which the hero was created.</summary>
public sealed class AbsRandomSeedData
{
    /// <summary>The next two seeds of each key.</summary>
    public Dictionary<string, List<int>> randomSeeds = [];
    public int timeCreateCharacter;

    public int GetRandomSeed(IGetRandomSeedKey key)
    {
        if (!randomSeeds.TryGetValue(key.GetKey, out var seeds) || seeds.Count == 0)
            seeds = Init(key);
        var seed = seeds[0];
        seeds.Add(unchecked(seeds[^1] + 1));
        seeds.RemoveAt(0);
        return seed;
    }

    private List<int> Init(IGetRandomSeedKey key)
    {
        var first = unchecked(timeCreateCharacter + key.RandomSeedInitBonusValue);
        return randomSeeds[key.GetKey] = [first, unchecked(first + 1)];
    }
}

public interface IGetRandomSeedKey
{
    string GetKey { get; }

    /// <summary>Keeps the sequences of different keys apart.</summary>
    int RandomSeedInitBonusValue { get; }
}

public sealed record ShopCardRandomSeedKey(ShopCardPackType CardPackType, int Quantity) : IGetRandomSeedKey
{
    public string GetKey => $"{CardPackType}_{Quantity}";
    public int RandomSeedInitBonusValue => (int)CardPackType * 100 + Quantity * 5 + 1;
}
