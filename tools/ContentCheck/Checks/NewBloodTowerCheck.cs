namespace Vitrail.ContentChecks;

/// <summary>Every tower room has valid monsters and rewards.</summary>
public sealed class NewBloodTowerCheck : IContentCheck
{
    private const string File = "NewBloodTowerConfig";
    private const int Floors = 20,
        Rooms = 10;
    private const float DefaultRank = 999;

    private ContentCheck check;
    private NewBloodTowerConfig tower;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        tower = check.Tables.GetConfig<NewBloodTowerConfig>();
        check.Expect(tower.TotalFloor() == Floors, File, "floorRewardInfos", $"the tower has {Floors} floors");
        for (var floor = 1; floor <= Floors; floor++)
        {
            for (var room = 1; room <= Rooms; room++)
                CheckRoom(floor, room);
            check.Expect(
                tower.GetClearRewardFloor(floor).Length > 0 && tower.GetSweepRewardFloor(floor).Length > 0,
                File,
                $"floor {floor}",
                "it pays nothing"
            );
            check.Try(File, $"floor {floor}", () => tower.GetRecommnededCP(floor));
        }
        foreach (var (key, row) in check.Rows(File, "rewardInfos"))
            RewardCheck.ExpectPrize(check, File, $"reward {key}", (string)row["rewardType"]!, (int)row["value"]!);
        foreach (var sheet in new[] { "floorRewardInfos", "roomRewardInfos" })
        foreach (var (key, row) in check.Rows(File, sheet))
        foreach (var list in row.Where(column => column.Key.EndsWith("Rewards")))
        foreach (var id in list.Value!.AsArray())
            check.Expect(tower.GetRewardInfo((int)id!) != null, File, $"{key} {list.Key}", $"there is no reward {id}");
        foreach (var buff in tower.AllBuff())
            BuffCheck.Expect(check, File, buff, $"{buff}_1");

        check.Try(
            File,
            "refreshPrice",
            () => PriceCheck.Expect(check, File, "refreshPrice", tower.GetRefreshBuffBySoul(), tower.GetPriceRefreshBuffAtEntry)
        );
        check.Try(
            File,
            "ticketPrice",
            () => PriceCheck.Expect(check, File, "ticketPrice", tower.GetBuyLimitedTicket(), tower.GetPriceBuyTicketAtEntry)
        );
        check.Try(File, "commonInfos", () => _ = tower.GetRefreshBuffByAd() + tower.GetTicketMaxStore() + tower.GetTicketDefaultReset());
    }

    private void CheckRoom(int floor, int room)
    {
        var key = $"{floor}_{room}";
        if (tower.GetSpawnInfo(floor, room) is not { } waves)
        {
            check.AddFault(File, key, "the room has no enemies");
            return;
        }
        DungeonCheck.Expect(check, File, key, $"{(int)MapId.BloodTower}_{floor * 100 + room}_{waves[0].difficulty}");
        foreach (var wave in waves)
            CheckWave(wave, $"{key} wave {wave.waveId}");
        check.Expect(tower.GetFirstRewardInfoRoom(floor, room).Length > 0, File, key, "the first win pays nothing");
        check.Expect(
            tower.GetObtainRewardInfoRoom(floor, room).Length == tower.GetObtainRate(floor, room).Length,
            File,
            key,
            "each reward needs a rate"
        );
    }

    private void CheckWave(NewBloodTowerConfig.FloorRoomSpawnInfo wave, string key)
    {
        var enemies = wave.GetEnemies();
        check.Expect(enemies.Count > 0 && enemies.Count == wave.LimitSpawnPerEnemy().Count, File, key, "each enemy needs a limit");
        check.Expect(
            wave.minSpawn > 0 && wave.minSpawn <= wave.maxSpawn && wave.mapInfo.start < wave.mapInfo.end,
            File,
            key,
            "minSpawn and maxSpawn, start and end are the wrong way round"
        );
        foreach (var enemy in enemies)
        {
            check.Expect(
                check
                    .Tables.GetConfig<HeroAndMonsterConfig>()
                    .FindLevelBasedStats(DungeonMode.BloodTowerMode, wave.GetDifficulty(), new(enemy), 1, out _),
                File,
                key,
                $"MonsterConfig has no {enemy} for the tower"
            );
            check.Expect(tower.GetMonsterRank(enemy) < DefaultRank, File, key, $"rankInfos has no {enemy}");
        }
    }
}
