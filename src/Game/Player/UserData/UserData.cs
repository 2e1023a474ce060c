using System.Diagnostics.CodeAnalysis;

namespace Vitrail.Player;

/// <summary>Everything the game keeps of a player. Its JSON is the save file.</summary>
public sealed class UserData
{
    public const string ShippedConfigVersion = "A_1";

    public List<MainCharacterData> mainCharacterDatas = [];
    public TutorialData tutorialData = new();

    /// <summary>Times are seconds since 1970.</summary>
    public int lastTimePlayed;

    /// <summary>The <see cref="MainCharacterData.createId"/> of the current hero.</summary>
    public int currentSelectId = 1;
    public string lastVersionPlayed = "";

    /// <summary>0 until the first check.</summary>
    public int lastTimeCheckNewDay;
    public IapData iapData = new();
    public MetricData metricData = new();
    public int creationTime;

    /// <summary>Group ids.</summary>
    public List<int> charactersUnlock = [];
    public List<KeyValue> keyValues = [];

    /// <summary>The layout of this record.</summary>
    public int dataVersion = 5;

    /// <summary>The downloaded tables: the letter of their <see cref="CONFIG_CONTEXT"/> and their version.</summary>
    public string packConfigVersion = ShippedConfigVersion;
    public string featureUnlockConfigVersion = ShippedConfigVersion;

    /// <summary>Only in a copy that may become the save again: see <see cref="ISaveCompanion.CaptureHeroes"/>.</summary>
    public string? serverMemory;

    public bool IsUnlockCharacter(Character character) => charactersUnlock.Contains(character.ToInt());

    public List<int> GetUnlockedCharacters() => charactersUnlock;

    public void SetUnlockCharacter(Character character)
    {
        if (!IsUnlockCharacter(character))
            charactersUnlock.Add(character.ToInt());
    }

    /// <summary>Adds a hero and selects it.</summary>
    public void AddNewChar(MainCharacterData hero)
    {
        hero.createId = mainCharacterDatas.Count + 1;
        mainCharacterDatas.Add(hero);
        currentSelectId = hero.createId;
    }

    public MainCharacterData? GetCurrentCharacter() => mainCharacterDatas.Find(hero => hero.createId == currentSelectId);

    public void SetSelectCharacter(int selectId)
    {
        if (mainCharacterDatas.Exists(hero => hero.createId == selectId))
            currentSelectId = selectId;
    }

    public void SetPackConfigVersion(CONFIG_CONTEXT context, int version) => packConfigVersion = $"{context}_{version}";

    public void SetFeatureUnlockConfigVersion(CONFIG_CONTEXT context, int version) => featureUnlockConfigVersion = $"{context}_{version}";

    public bool FindByKey(string key, [NotNullWhen(true)] out KeyValue? entry) => keyValues.FindByKey(key, out entry);

    public void SetKeyValue(KeyValue entry) => keyValues.SetKeyValue(entry);
}
