/*
 * Collects a dungeon and two test heroes, then enters a battle with them. OnStarted reads one
 * cache object from the preferences, hands its characters to the child views and fills the input
 * fields. Later edits change that same object, and SaveData writes it back whole as JSON. EnterMap
 * builds both heroes from the cache and passes them to PerformEnterLogic, which a subclass can
 * override to start another kind of battle.
 */
namespace Vitrail.Lobby;

/// <summary>Starts any battle with an editable test hero, and remembers the choice in the preferences.</summary>
public class DungeonSelectorView : AbsSelectorView
{
    [Child]
    private readonly TextInput? input_map;

    [Child]
    private readonly TextInput? input_node;

    [Child]
    private readonly DropDown? input_difficulty;

    [Child]
    private readonly List<DeveloperCharacterView> characterContainer;

    private DungeonSelectorCacheData cache = new();

    protected override void OnStarted()
    {
        base.OnStarted();
        cache = ReadCache();
        foreach (var (index, view) in characterContainer.Index())
            view.Show(cache.GetCharacterData(index), SaveData);
        // The dungeon fields are optional as a set: if one is missing, none is filled or listened
        // to, and the cached dungeon is used as read.
        if (input_map == null || input_node == null || input_difficulty == null)
            return;
        (input_map.Text, input_node.Text) = ($"{cache.map}", $"{cache.node}");
        input_difficulty.SetItems(Enum.GetNames<Difficulty>(), first: $"{cache.Difficulty}");
        // Subscribed after the fields are filled, so filling them cannot run ChangeMap on a
        // half-set choice.
        input_map.Changed += ChangeMap;
        input_node.Changed += ChangeMap;
        input_difficulty.Changed += ChangeMap;
    }

    protected virtual string GetPlayerPrefsKey() => "dungeonSelector";

    protected override void EnterMap()
    {
        var player1 = cache.GetCharacterData(0).GenerateMainCharacter(ConfigManager);
        var player2 = cache.GetCharacterData(1).GenerateMainCharacter(ConfigManager);
        BindHero(player1);
        PerformEnterLogic(new(cache.map, cache.node, cache.Difficulty), player1, player2);
    }

    /// <summary>
    /// Only player1 enters this battle; player2 is passed for the sake of overrides.
    /// </summary>
    protected virtual void PerformEnterLogic(DungeonId dungeonId, MainCharacterData player1, MainCharacterData player2) =>
        new EnterDungeonLogic().Enter(dungeonId, player1, EnterDungeonFrom.DungeonSelector);

    private DungeonSelectorCacheData ReadCache()
    {
        // No text, a JSON null or malformed JSON all end in a default cache, so a damaged
        // preference does not stop the scene.
        try
        {
            return PlayerPrefsX.GetString(GetPlayerPrefsKey()) is { Length: > 0 } text
                ? Json.Read<DungeonSelectorCacheData>(text) ?? new()
                : new();
        }
        catch (System.Text.Json.JsonException error)
        {
            DLog.LogException(error);
            return new();
        }
    }

    private void ChangeMap()
    {
        // If either field holds no number, cache and preferences both keep the last valid choice.
        // The fields cannot be null here, because OnStarted subscribes only when all three exist.
        if (NumberIn(input_map!) is not { } map || NumberIn(input_node!) is not { } node)
            return;
        (cache.map, cache.node, cache.Difficulty) = (map, node, input_difficulty!.Value.Parse<Difficulty>());
        SaveData();
    }

    private void SaveData() => PlayerPrefsX.SetString(GetPlayerPrefsKey(), Json.Write(cache));
}
