namespace Vitrail.Online;

public static class OnlineUtils
{
    extension(Utils)
    {
        public static bool HasConnection() => Service.Get<IServerFunctions>() is { IsReachable: true };

        /// <summary>Battles beyond a given one, and those of other maps and difficulties, are for players with a connection.</summary>
        public static bool DoesThisDungeonRequireInternet(DungeonId dungeon, DungeonId lastWithout) =>
            dungeon.MapId != lastWithout.MapId || dungeon.NodeId > lastWithout.NodeId || dungeon.Difficulty != lastWithout.Difficulty;

        /// <summary>What a hero owns, packed for the servers of the arena and the tower.</summary>
        public static string ExtractUserResourcesData(MainCharacterData hero)
        {
            var json = Json.Write(new UserResourcesInfomation(hero));
            Log.Info(json);
            return Uri.EscapeDataString(GZip.Compress(json));
        }

        /// <summary>The game's store page, a setting. Empty if there is none; a control that would open it is then hidden.</summary>
        public static string AppUrl() => Service.Get<PlatformServices>()?.Settings.Find("app_url") ?? "";
    }
}
