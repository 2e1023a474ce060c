/*
 * Covers the data layer: reading and writing JSON, type hints, copying object graphs, preferences,
 * seeded random numbers, number conversion and file replacement. Small private classes supply the
 * awkward shapes, such as members that differ only in case, private inherited fields and cyclic
 * references. Most tests send a value through one operation and compare the result, while those on
 * preferences and file writing work on real files in the run's folders.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Engine.Tests;

public sealed class DataTests : TestRun
{
    /// <summary>
    /// The explicit 7 differs from the member's position, so a written number shows that the value
    /// is used and not the index.
    /// </summary>
    private enum Mood
    {
        Calm,
        Wild = 7,
    }

    private class Base
    {
        /// <summary>
        /// A private field of a base class takes part in reading and writing only because of this
        /// attribute.
        /// </summary>
        [JsonInclude]
        private int hidden = 3;

        [JsonIgnore]
        public int Hidden => hidden;
    }

    private sealed class Row : Base
    {
        /// <summary>
        /// These two names differ only in case. Reading "id" as 5 must leave the other at 2, so
        /// names are matched exactly.
        /// </summary>
        public int id = 1;
        public int Id = 2;
        public float real = 1;
        public Mood mood;
        /// <summary>
        /// Starts non-empty to show that reading replaces the list: [1] in the text gives [1], not
        /// [9, 1].
        /// </summary>
        public List<int> list = [9];
        public Dictionary<string, Mood> moods = [];
        public Vector3 place;

        [JsonIgnore]
        public string Ignored = "kept";
        private string secret = "secret";
        /// <summary>
        /// With only a setter this can be read but not written. Upper-casing proves that the setter
        /// ran: "loud" ends up as "LOUD" in the property below.
        /// </summary>
        public string Parsed
        {
            set => secret = value.ToUpperInvariant();
        }
        public string Derived => secret;
    }

    private abstract class Node
    {
        public string name = "";
    }

    private class Leaf : Node
    {
        public int size;
    }

    private sealed class Bud : Leaf;

    private sealed class Branch : Node
    {
        public List<Node> children = [];
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Records_follow_the_member_rules(bool asTable)
    {
        // Mixes names and numbers for the enum, an unknown member that must be skipped, and a
        // vector without z, which becomes 0.
        const string given = """
            {"id":5,"hidden":8,"real":2,"mood":"Wild","list":[1],"moods":{"z":7,"a":"Calm"},"unknown":{"x":1},
             "place":{"x":1,"y":2},"Ignored":"no","Parsed":"loud"}
            """;
        // Both readers must follow the same rules. The table reader takes a runtime type and
        // returns an object, hence the cast.
        var row = asTable ? (Row)Json.ReadTable(given, typeof(Row))! : Json.Read<Row>(given)!;
        Assert.Equal((5, 2, 8, 2f, Mood.Wild), (row.id, row.Id, row.Hidden, row.real, row.mood));
        Assert.Equal([1], row.list);
        Assert.Equal(["z", "a"], row.moods.Keys);
        Assert.Equal(new Vector3(1, 2), row.place);
        Assert.Equal(("kept", "LOUD"), (row.Ignored, row.Derived));

        var text = Json.Write(row);
        // Whole floats keep a decimal part and enums are written as numbers, which the reader
        // accepts again.
        Assert.Contains("\"real\":2.0", text);
        Assert.Contains("\"mood\":7", text);
        Assert.Contains("\"Derived\":\"LOUD\"", text);
        Assert.Contains("\"place\":{\"x\":1.0,\"y\":2.0,\"z\":0.0}", text);
        Assert.Equal(8, Json.Read<Row>(text)!.Hidden);
    }

    [Theory]
    [InlineData("""{ "id": 1,\n "list": [1,\n "two"] }""", "Line 3")]
    [InlineData("""{ "list": { "a": 1 } }""", "Line 1")]
    [InlineData("""{\n "id": null }""", "Line 2")]
    [InlineData("""{\n "mood": "Sad" }""", "Line 2")]
    [InlineData("""{ "id": 1 }\n }""", "Line 2")]
    public void Mistakes_in_tables_are_found_by_their_line(string text, string place) =>
        Assert.StartsWith(place, Assert.ThrowsAny<Exception>(() => Json.ReadTable(text.Replace("\\n", "\n"), typeof(Row))).Message);

    [Fact]
    public void Only_registered_type_names_are_instantiated()
    {
        // Hints are resolved through these registered names. A name that was not registered must
        // fail, even if it denotes a real framework type.
        TypeNames.Register("Test.Leaf", typeof(Leaf));
        TypeNames.Register("Test.Branch", typeof(Branch));
        TypeNames.Register("Test.Bud", typeof(Bud));
        const string text =
            """{"__type__":"Test.Branch","__value__":{"children":[{"__type__":"Test.Leaf","__value__":{"size":4,"name":"leaf"}}],"name":"root"}}""";
        var branch = Assert.IsType<Branch>(Json.Read<Node>(text));
        Assert.Equal(4, Assert.IsType<Leaf>(branch.children.Single()).size);
        // The text must match exactly. Hints appear where the object's class differs from the
        // declared one, and a class's own members precede inherited ones: "size" comes before
        // "name".
        Assert.Equal(text, Json.Write<Node>(branch));
        // A hint may name the declared class itself.
        Assert.Equal(5, Assert.IsType<Leaf>(Json.Read<Leaf>("""{"__type__":"Test.Leaf","__value__":{"size":5}}""")).size);
        Assert.ThrowsAny<Exception>(() => Json.Read<Node>("""{"__type__":"System.IO.FileInfo, mscorlib","__value__":{}}"""));
    }

    /// <summary>
    /// Gathers the places a reference can hide: a field, a tuple, an array and a dictionary key,
    /// plus a delegate, which must not be copied.
    /// </summary>
    private sealed class Knot
    {
        public string name = "";
        public Knot? next;
        public Action? received;
        public (int Count, Knot? Knot) pair;
        public Knot[] all = [];
        public Dictionary<Knot, List<int>> weights = [];
    }

    [Fact]
    public void A_copied_graph_keeps_its_internal_references()
    {
        var (first, second) = (new Knot { name = "first" }, new Knot { name = "second" });
        first.next = second;
        // Closes a cycle, so a copier that did not remember visited objects would never finish.
        second.next = first;
        first.received = () => first.name = "called";
        first.pair = (3, second);
        first.all = [first, second, second];
        first.weights[second] = [1, 2];

        var copy = ObjectGraph.Copy(first);
        Assert.NotSame(first, copy);
        Assert.Equal(("first", "second", 3), (copy.name, copy.next!.name, copy.pair.Count));
        Assert.Same(copy, copy.next.next);
        Assert.Same(copy.next, copy.pair.Knot);
        Assert.Equal([copy, copy.next, copy.next], copy.all);
        Assert.Null(copy.received);
        // The lookup succeeds only if the dictionary is keyed by the copied object. Adding 3 must
        // leave the original list at [1, 2].
        copy.weights[copy.next].Add(3);
        Assert.Equal([1, 2], first.weights[second]);
    }

    [Fact]
    public void Indented_output_parses_like_compact_output()
    {
        var lines = Json.WriteLines(new Dictionary<string, float[]> { ["a"] = [1, 0.5f] });
        Assert.Equal(["{", "  \"a\": [", "    1.0,", "    0.5", "  ]", "}"], lines);
        // The lines carry no line endings, so joining them gives one line of valid JSON.
        Assert.Equal([1, 0.5f], Json.Read<Dictionary<string, float[]>>(string.Concat(lines))!["a"]);
    }

    [Fact]
    public void Preferences_outlive_the_run_and_a_broken_file()
    {
        Preferences.Set("volume", 0.5f);
        Preferences.Set("name", "Zoriv");
        // The frame and the flush bring the values to disk. Reading the file without them could
        // find it missing or stale.
        Frames(1);
        FileWriteQueue.Flush();
        var file = Path.Combine(DataFolder, "preferences.json");
        Assert.Contains("Zoriv", File.ReadAllText(file));
        Assert.Equal((0.5f, "Zoriv", 3), (Preferences.GetFloat("volume"), Preferences.GetText("name"), Preferences.GetInt("none", 3)));
        // An integer may be stored under a key that held a float and is read back as a float.
        Preferences.Set("volume", 1);
        Assert.Equal(1, Preferences.GetFloat("volume"));
        // 3,000,000,000 does not fit an int, so reading it as one gives int.MinValue instead of an
        // exception.
        Preferences.Set("volume", 3e9f);
        Assert.Equal(int.MinValue, Preferences.GetInt("volume"));

        // The run ends before the file is spoiled, so nothing it still has to save can overwrite
        // the broken text.
        Run.Dispose();
        File.WriteAllText(file, "{ half");
        using var next = EngineRun.Start(
            new()
            {
                ContentFolder = ContentFolder,
                DataFolder = DataFolder,
                LogToConsole = false,
            }
        );
        Assert.Equal("", Preferences.GetText("name"));
    }

    [Fact]
    public void Neighbouring_seeds_give_different_draws()
    {
        // Only the first draw after each seed counts. 10,000 seeds over ten buckets average 1,000
        // each, and 15 per cent either way is allowed. The upper bound is exclusive; a draw of 10
        // would overrun the array.
        var buckets = new int[10];
        var source = new RandomSource(0);
        for (var seed = 0; seed < 10_000; seed++)
        {
            source.Seed(seed);
            buckets[source.Range(0, 10)]++;
        }
        Assert.All(buckets, count => Assert.InRange(count, 850, 1150));
        // An empty range returns its lower bound.
        Assert.Equal(5, source.Range(5, 5));
    }

    /// <summary>
    /// Conversion cuts towards zero, and whatever does not fit becomes int.MinValue. The fraction
    /// goes first: 2147483647.5 still fits and gives int.MaxValue, while 3e9 does not. Rounding
    /// sends halves to the even neighbour, so 2.5 gives 2 and 3.5 gives 4.
    /// </summary>
    [Fact]
    public void Floats_convert_to_integers_consistently()
    {
        (double Real, int Cut)[] cases =
        [
            (2.9, 2),
            (-2.9, -2),
            (double.PositiveInfinity, int.MinValue),
            (double.NaN, int.MinValue),
            (2147483647.5, int.MaxValue),
            (3e9, int.MinValue),
        ];
        foreach (var (real, cut) in cases)
            Assert.Equal(cut, Numbers.ToInt(real));
        Assert.Equal((2, 4), (Numbers.Round(2.5), Numbers.Round(3.5)));
    }

    [Fact]
    public void A_file_that_another_program_holds_for_a_moment_is_written_all_the_same()
    {
        var path = Path.Combine(ContentFolder, "save.data");
        // A folder cannot be replaced by a file.
        Directory.CreateDirectory(path);
        // The obstacle vanishes after about 300 ms, so the write succeeds only if it keeps trying
        // for at least that long.
        Task.Delay(300).ContinueWith(_ => Directory.Delete(path));
        AtomicFile.Write(path, "progress");
        Assert.Equal("progress", File.ReadAllText(path));
    }
}
