/*
 * Fills five fields from the preferences, and on entering turns them into a hero and a dungeon id.
 * The hero is checked, generated and bound as the current player before the dungeon is entered.
 * The fields are stored last, so input that was turned down is not remembered.
 */
namespace Vitrail.Lobby;

/// <summary>The simple selector: a node of Normal difficulty and a hero without equipment.</summary>
public sealed class DungeonSelector : AbsSelectorView
{
    private const string MapKey = "DungeonSelector.map.mapId",
        NodeKey = "DungeonSelector.map.nodeId";
    private const string CharacterKey = "DungeonSelector.character.id",
        LevelKey = "DungeonSelector.character.level";

    [Child]
    private readonly TextInput input_map;

    [Child]
    private readonly TextInput input_node;

    [Child]
    private readonly TextInput charGroupText;

    [Child]
    private readonly TextInput charSubText;

    [Child]
    private readonly TextInput charLevelText;

    protected override void OnStarted()
    {
        base.OnStarted();
        input_map.Text = Preferences.GetText(MapKey, "4");
        input_node.Text = Preferences.GetText(NodeKey, "1");
        charLevelText.Text = Preferences.GetText(LevelKey, "1");
        // The id is stored as group and sub-id, so 3_2 fills in 3 and 2. A text without an
        // underscore goes into both fields.
        var id = Preferences.GetText(CharacterKey, "1_1").Split('_');
        (charGroupText.Text, charSubText.Text) = (id[0], id[^1]);
    }

    protected override void EnterMap()
    {
        // The pattern matches only if all five are numbers, and it names them in the order of the
        // array; change both together.
        if (
            new[] { input_map, input_node, charGroupText, charSubText, charLevelText }.Select(NumberIn).ToArray()
            is not [int map, int node, int group, int sub, int level]
        )
            return;
        if (!DungeonSelectorCharacterData.IsHero(new(group, sub), ConfigManager))
            return;
        var hero = new DungeonSelectorCharacterData
        {
            groupId = group,
            subId = sub,
            level = level,
        }.GenerateMainCharacter(ConfigManager);
        BindHero(hero);
        new EnterDungeonLogic().Enter(new(map, node, Difficulty.Normal), hero, EnterDungeonFrom.DungeonSelector);
        Preferences.Set(MapKey, input_map.Text);
        Preferences.Set(NodeKey, input_node.Text);
        Preferences.Set(CharacterKey, hero.CharacterId().StringValue);
        Preferences.Set(LevelKey, charLevelText.Text);
    }
}
