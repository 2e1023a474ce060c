using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

/// <summary>
/// Reads the files of a game that was played for a long time, with every feature in use. Unknown keys are skipped without a
/// word, so a renamed member would silently cost players what it held.
/// </summary>
public sealed class LateGameTests : IDisposable
{
    private static readonly string Files = Path.Combine(AppContext.BaseDirectory, "LateGame");

    /// <summary>The record of each section of the backend's state.</summary>
    private static readonly Dictionary<string, string> Records = new()
    {
        ["tickets"] = "Tickets+Record",
        ["calendar"] = "Calendar+Record",
        ["festival"] = "Festival+Record",
        ["sale/latest"] = "LatestRound",
        ["sale/sale"] = "Sale+Round",
        ["checkIn/latest"] = "LatestRound",
        ["checkIn"] = "CheckIn+Round",
        ["adFreeTime"] = "AdFreeTime+Record",
        ["mail"] = "Mailbox+Record",
        ["battlePass"] = "BattlePass+Record",
        ["tower"] = "Tower+Record",
    };

    private readonly string folder = Directory.CreateTempSubdirectory("vitrail").FullName;
    private readonly EngineRun run;

    public LateGameTests()
    {
        run = EngineRun.Start(
            new()
            {
                ContentFolder = folder,
                DataFolder = folder,
                LogToConsole = false,
            }
        );
        GameTypes.Define();
    }

    private static string SaveText =>
        EncryptedText.Decrypt(File.ReadAllBytes(Path.Combine(Files, "playerInfo.data")), Application.Identifier);

    public void Dispose()
    {
        run.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_players_save_keeps_all_that_it_holds() =>
        Assert.Empty(Losses(Json.Parse(SaveText), Json.Write(SaveAndLoadController.Parse(SaveText))));

    [Fact]
    public void The_backend_keeps_all_that_it_remembers()
    {
        foreach (var (section, node) in Json.ParseSettings(File.ReadAllText(Path.Combine(Files, "state.json"))))
        {
            var family = Regex.Replace(section, "(/[0-9a-f]{32}_.*|-.*)$", "");
            var type =
                family == "firstWeek"
                    ? typeof(Event7DayProgressServer)
                    : typeof(LocalFunctions).Assembly.GetType($"Vitrail.Backend.{Records[family]}");
            Assert.True(type != null, $"{section} has no record");
            var record = Json.Read(node!.ToJsonString(), type);
            Assert.Empty(Losses(node, Json.Write(record, type)).Select(loss => section + loss));
        }
    }

    [Fact]
    public void Preferences_are_still_read_under_their_names()
    {
        var known = typeof(PlayerPrefsX)
            .GetFields()
            .Where(field => field.IsLiteral && field.FieldType == typeof(string))
            .Select(field => (string)field.GetRawConstantValue()!)
            .ToList();
        var unknown = Json.ParseSettings(File.ReadAllText(Path.Combine(Files, "preferences.json")))
            .Select(entry => entry.Key)
            .Except(known);
        // Three are named where they are used.
        Assert.Equal(["deviceId", "complete_level_1", "LanguageCode"], unknown);
    }

    [Fact]
    public void What_would_fail_later_is_set_aside_or_refuses_the_save()
    {
        foreach (var change in (string[])["\"rarity\":0", "\"rarity\":77", "\"equipmentType\":99"])
        {
            var save = Json.Parse(SaveText)!;
            var hero = save["mainCharacterDatas"]![0]!;
            var pieces = hero["inventoryData"]!["equipmentCollectDatas"]!.AsObject();
            var (key, worn) = pieces.First(piece =>
                hero["pvePresetData"]!["equippedEquipmentData"]!.AsObject().Any(slot => (int)slot.Value! == (int)piece.Value!["collectId"]!)
            );
            var parts = change.Split(':');
            worn!["equipmentConfigId"]![parts[0].Trim('"')] = int.Parse(parts[1]);
            var repaired = SaveAndLoadController.Parse(save.ToJsonString()).mainCharacterDatas[0];
            Assert.Equal(pieces.Count - 1, repaired.inventoryData.equipmentCollectDatas.Count);
            Assert.DoesNotContain((int)worn["collectId"]!, repaired.pvePresetData.GetAllEquipEquipment());

            hero["groupId"] = 9;
            Assert.Contains("group 9", Assert.Throws<InvalidDataException>(() => SaveAndLoadController.Parse(save.ToJsonString())).Message);
        }
    }

    /// <summary>The path of each value that is missing or different in what was written.</summary>
    private static List<string> Losses(JsonNode? before, string written)
    {
        var losses = new List<string>();
        Compare(before, Json.Parse(written), "", losses);
        return losses;
    }

    private static void Compare(JsonNode? before, JsonNode? after, string path, List<string> losses)
    {
        if (before is JsonObject members && after is JsonObject others)
            foreach (var (key, value) in members)
                if (others.ContainsKey(key))
                    Compare(value, others[key], $"{path}.{key}", losses);
                else
                    losses.Add($"{path}.{key}");
        else if (before is JsonArray list && after is JsonArray { Count: var count } other && count == list.Count)
            for (var i = 0; i < count; i++)
                Compare(list[i], other[i], $"{path}[{i}]", losses);
        else if (!JsonNode.DeepEquals(before, after))
            losses.Add($"{path}: {before} became {after}");
    }
}
