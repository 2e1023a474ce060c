/*
 * Checks that long-used save files survive a round trip through the game's types, and that the
 * names in them stay known. Losses parses what was written and lets Compare walk both JSON trees,
 * collecting the path of each value that got lost or changed. List walks the types instead of a
 * file and prints their member names for comparison with names.txt. Sections is filled by
 * reflection from the static StateSection fields of the backend, so a new section is covered
 * without being entered here. The constructor starts an engine for each test, with an empty folder
 * of its own.
 */
using System.Reflection;
using System.Text.Json.Nodes;
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

/// <summary>
/// Reads the files of a game that was played for a long time, with every feature in use. Unknown keys are skipped without a
/// word, so a renamed member would silently cost players what it held.
/// </summary>
public sealed class LateGameTests : IDisposable
{
    /// <summary>
    /// The sample files lie beside the test assembly and are only read; what the engine writes goes
    /// to the temporary folder.
    /// </summary>
    private static readonly string Files = Path.Combine(AppContext.BaseDirectory, "LateGame");

    /// <summary>What each section of the backend's state holds.</summary>
    private static readonly Dictionary<string, Type> Sections = (
        from type in typeof(LocalFunctions).Assembly.GetTypes()
        where !type.ContainsGenericParameters
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
        where field.FieldType.IsGenericType && field.FieldType.GetGenericTypeDefinition() == typeof(StateSection<>)
        let section = field.GetValue(null)!
        select ((string)field.FieldType.GetProperty("Name")!.GetValue(section)!, field.FieldType.GetGenericArguments()[0])
    ).ToDictionary();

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

    /// <summary>
    /// Works only if the sample was encrypted with the identifier that the application has in
    /// tests. As a property, it is evaluated inside a test, after the constructor has started the
    /// engine.
    /// </summary>
    private static string SaveText =>
        EncryptedText.Decrypt(File.ReadAllBytes(Path.Combine(Files, "playerInfo.data")), Application.Identifier);

    public void Dispose()
    {
        // The engine uses the folder as its data folder, so it has to end before the folder is
        // deleted.
        run.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// The comparison goes one way: members that the game writes in addition to those of the sample
    /// are no loss.
    /// </summary>
    [Fact]
    public void A_players_save_keeps_all_that_it_holds() =>
        Assert.Empty(Losses(Json.Parse(SaveText), Json.Write(SaveAndLoadController.Parse(SaveText))));

    [Fact]
    public void The_backend_keeps_all_that_it_remembers()
    {
        foreach (var (section, node) in Json.ParseSettings(File.ReadAllText(Path.Combine(Files, "state.json"))))
        {
            // A section's key may go on after the known name. If several names fit, the longest
            // wins: with "ab" and "abc" known, "abcd" is read as "abc".
            var type = Sections.Where(known => section.StartsWith(known.Key)).MaxBy(known => known.Key.Length).Value;
            Assert.True(type != null, $"{section} has no record");
            var record = Json.Read(node!.ToJsonString(), type);
            Assert.Empty(Losses(node, Json.Write(record, type)).Select(loss => section + loss));
        }
    }

    /// <summary>
    /// Players' files hold these names. A new one belongs into the list; one that is gone or changed would silently cost players what it held.
    /// </summary>
    [Fact]
    public void The_names_in_players_files_are_those_of_the_list()
    {
        // Ordinal order doesn't depend on the language of the machine.
        var lines = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var (section, type) in Sections)
            lines.Add($"section {section}", type.Name);
        // These types are the roots; List reaches the others through their members.
        foreach (var type in (Type[])[typeof(UserData), .. Sections.Values])
            List(type, lines);
        var (known, actual) = (
            File.ReadAllLines(Path.Combine(Files, "names.txt")),
            lines.Select(line => $"{line.Key}: {line.Value}").ToArray()
        );
        // Compares whole lines in both directions, whatever their order. A renamed member
        // therefore shows up twice: the old line of its type with a minus, the new one with a
        // plus.
        var changes = known.Except(actual).Select(line => $"- {line}").Concat(actual.Except(known).Select(line => $"+ {line}"));
        Assert.True(!changes.Any(), $"These lines of names.txt differ:\n{string.Join('\n', changes)}");
    }

    /// <summary>
    /// Adds one line for a type and goes on to the types that it holds. The line is added before
    /// the members are visited, so a type that contains itself finds its own line and stops there.
    /// </summary>
    private static void List(Type type, SortedDictionary<string, string> lines)
    {
        // Containers are opened first: a dictionary of lists leads to the key, to the list and
        // then to its elements. A nullable value leads to the type inside in the same way.
        if (type.IsGenericType || type.IsArray)
            foreach (var part in type.IsArray ? [type.GetElementType()!] : type.GetGenericArguments())
                List(part, lines);
        // Types from outside the game have no line of their own; arrays were already dealt with
        // through their elements.
        if (type.Namespace?.StartsWith("Vitrail") != true || type.IsArray || lines.ContainsKey(type.ToString()))
            return;
        if (type.IsEnum)
        {
            // Names come in the order of their values, so two that swap their numbers change the
            // line too.
            lines.Add(type.ToString(), string.Join(' ', Enum.GetNames(type)));
            return;
        }
        var contract = Json.ContractOf(type);
        // A member counts only if it can be written and also read back, by a setter or by a
        // parameter of the constructor. Computed members hold nothing that could be lost.
        var members = contract.Properties.Where(member => member.Get != null && (member.Set != null || member.AssociatedParameter != null));
        // Sorted, so that moving a member within its class changes nothing here.
        lines.Add(type.ToString(), string.Join(' ', members.Select(member => member.Name).Order(StringComparer.Ordinal)));
        foreach (var member in members)
            List(member.PropertyType, lines);
        // Derived types appear in no member's declaration, and are found only through the contract
        // of their base.
        foreach (var derived in contract.PolymorphismOptions?.DerivedTypes ?? [])
            List(derived.DerivedType, lines);
    }

    [Fact]
    public void Preferences_are_still_read_under_their_names()
    {
        // The constants are read as the compiler stored them, so a new key in PlayerPrefsX counts
        // as known without a change here.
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
        // Each round damages one field: no valid rarity at 0 and 77, and no valid type at 99.
        foreach (var change in (string[])["\"rarity\":0", "\"rarity\":77", "\"equipmentType\":99"])
        {
            // Parsed anew in each round, so the damage of the round before is gone.
            var save = Json.Parse(SaveText)!;
            var hero = save["mainCharacterDatas"]![0]!;
            var pieces = hero["inventoryData"]!["equipmentCollectDatas"]!.AsObject();
            // Picks a piece that is worn, because then two places must be repaired: the inventory
            // and the slot that still names its collectId.
            var (key, worn) = pieces.First(piece =>
                hero["pvePresetData"]!["equippedEquipmentData"]!.AsObject().Any(slot => (int)slot.Value! == (int)piece.Value!["collectId"]!)
            );
            var parts = change.Split(':');
            worn!["equipmentConfigId"]![parts[0].Trim('"')] = int.Parse(parts[1]);
            var repaired = SaveAndLoadController.Parse(save.ToJsonString()).mainCharacterDatas[0];
            // Only the damaged piece may go; the others stay.
            Assert.Equal(pieces.Count - 1, repaired.inventoryData.equipmentCollectDatas.Count);
            Assert.DoesNotContain((int)worn["collectId"]!, repaired.pvePresetData.GetAllEquipEquipment());

            // A wrong group can't be set aside like a piece, so reading has to fail, with the
            // group named in the message.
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

    /// <summary>Rewards in a save never held a total; only replies to gift codes did.</summary>
    private static bool IsRetired(string key, JsonNode? value) => key == "total" && JsonNode.DeepEquals(value, 0);

    /// <summary>
    /// Goes through what was there before and ignores keys that are new. Paths grow on the way
    /// down, as in ".mainCharacterDatas[0].groupId". Arrays of different length are not matched
    /// item by item but reported as one loss, like values of different kinds. A missing "total" is
    /// excused only if it was 0; a missing total of 5 is reported.
    /// </summary>
    private static void Compare(JsonNode? before, JsonNode? after, string path, List<string> losses)
    {
        if (before is JsonObject members && after is JsonObject others)
        {
            foreach (var (key, value) in members)
                if (others.ContainsKey(key))
                    Compare(value, others[key], $"{path}.{key}", losses);
                else if (!IsRetired(key, value))
                    losses.Add($"{path}.{key}");
        }
        else if (before is JsonArray list && after is JsonArray { Count: var count } other && count == list.Count)
            for (var i = 0; i < count; i++)
                Compare(list[i], other[i], $"{path}[{i}]", losses);
        else if (!JsonNode.DeepEquals(before, after))
            losses.Add($"{path}: {before} became {after}");
    }
}
