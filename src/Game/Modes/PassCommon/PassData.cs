using System.Text.Json.Serialization;

namespace Vitrail.Modes;

/// <summary>A season pass with tracks ("packs"), of which each level pays a reward.</summary>
public sealed class PassData
{
    public int Point;
    public List<string> packUnlocked = [];

    /// <summary>Levels whose reward was taken, by pack. A pack without an entry isn't part of the pass.</summary>
    public Dictionary<string, List<int>> rewardReceived = [];

    /// <summary>By the name of the <see cref="PassQuestType"/>.</summary>
    public Dictionary<string, List<PassQuestData>> progresses = [];

    /// <summary>The UTC day that the quests count for, as "yyyy-MM-dd"; null in older saves.</summary>
    public string? questDay;

    /// <summary>Whether the pass was set up for this season.</summary>
    [JsonIgnore]
    public bool IsExist => rewardReceived.Count > 0 && progresses.Count > 0;

    public void InitPack(IEnumerable<string> allPacks)
    {
        packUnlocked = [];
        rewardReceived = allPacks.ToDictionary(pack => pack, _ => new List<int>());
        Point = 0;
    }

    public void InitProgress(IEnumerable<PassQuestData> quests) =>
        progresses = quests.GroupBy(quest => quest.questType).ToDictionary(group => group.Key, group => group.ToList());

    public void UnlockPack(string packName)
    {
        if (rewardReceived.ContainsKey(packName) && !IsUnlockedPack(packName))
            packUnlocked.Add(packName);
    }

    public bool IsUnlockedPack(string packName) => packUnlocked.Contains(packName);

    public void ClaimReward(string packName, int id)
    {
        if (IsUnlockedPack(packName) && rewardReceived.TryGetValue(packName, out var received) && !received.Contains(id))
            received.Add(id);
    }

    /// <summary>Replaces the level numbers of all claims.</summary>
    public void RenumberClaims(Func<List<int>, List<int>> renumber) =>
        rewardReceived = rewardReceived.ToDictionary(pack => pack.Key, pack => renumber(pack.Value));

    public bool IsReceivedReward(string packName, int id) =>
        rewardReceived.TryGetValue(packName, out var received) && received.Contains(id);

    public PassQuestData? GetQuest(PassQuestType type, int id) => GetAllQuests(type).Find(quest => quest.id == id);

    /// <summary>Counts one event for a quest, also beyond its target.</summary>
    public void Trigger(BasePassQuestCondition condition) => GetQuest(condition.QuestType, condition.Id)?.Increase();

    public void ClaimQuest(string questType, int id)
    {
        foreach (var quest in progresses.GetValueOrDefault(questType) ?? [])
            if (quest.id == id)
                quest.Claim();
    }

    public List<PassQuestData> GetAllQuests(PassQuestType type) => progresses.GetValueOrDefault(type.ToString()) ?? [];

    public List<PassQuestData> GetAllQuests() => [.. progresses.Values.SelectMany(quests => quests)];

    /// <summary>Quests of one type and value follow one another by id; this gives the current one of each such chain.</summary>
    public List<PassQuestData> GetCurrentQuests(IEnumerable<PassQuestType> types, bool checkHasClaim) =>
        [
            .. from type in types
            from chain in GetAllQuests(type).GroupBy(quest => quest.questValue)
            let current = chain.Where(quest => !checkHasClaim || !quest.isClaimed).MinBy(quest => quest.id)
            where current != null
            select current,
        ];
}

public sealed class PassQuestData
{
    public int id;
    public string questType;

    /// <summary>What the quest is about, such as a floor.</summary>
    public string questValue;
    public int progress;
    public int count;
    public bool isClaimed;

    public PassQuestData() { }

    public PassQuestData(int id, string questType, string questValue, int count)
    {
        this.id = id;
        this.questType = questType;
        this.questValue = questValue;
        this.count = count;
    }

    [JsonIgnore]
    public bool CanClaim => !isClaimed && progress >= count;

    public void Increase() => progress++;

    public void Claim() => isClaimed = true;
}
