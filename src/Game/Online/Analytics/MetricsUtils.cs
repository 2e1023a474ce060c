namespace Vitrail.Online.Analytics;

public static class MetricsUtils
{
    private const int SecondsInMinute = 60;

    public static void AddDefaultParam(Data data, DefaultDataType type, MainCharacterData hero, ConfigManager configManager)
    {
        data.Add("game_user_id", StaticDataRunTime.HasUserId() ? StaticDataRunTime.GetUserId() : null)
            .Add("heroId", ParameterKind.Text, (long)hero.groupId)
            .Add("heroLevel", Numbers.ToInt(hero.level))
            .Add("highest_node_value", HighestNodeValue(hero))
            .Add("playTime", hero.playTime / SecondsInMinute);
        if (type == DefaultDataType.Type1)
            return;
        data.Add("blood", hero.GetBlood()).Add("soul", hero.GetSoul());
        if (type == DefaultDataType.Type2)
            return;
        data.Add("attack", Numbers.ToInt(StatUtils.GetFinalAtk(hero, configManager)))
            .Add("hp", Numbers.ToInt(StatUtils.GetFinalHp(hero, configManager)))
            .Add("defense", Numbers.ToInt(StatUtils.GetFinalDef(hero, configManager)));
    }

    /// <summary>Difficulty first, as in "1_4_9" for the ninth battle of map 4 on Hard.</summary>
    public static string FormatNodeValue(DungeonId id) => $"{(int)id.Difficulty}_{id.MapId}_{id.NodeId}";

    /// <summary>Nothing for a hero who can't go anywhere yet.</summary>
    public static string? HighestNodeValue(MainCharacterData hero) =>
        hero.worldMapData.GetHighestNodePlayable() is { } node ? FormatNodeValue(node.dungeonId) : null;
}
