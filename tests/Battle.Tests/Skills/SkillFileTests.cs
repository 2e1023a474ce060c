/*
 * Writes skill files to the content folder and checks how SkillLibrary reads them. The first test
 * sends the registered actions and modifier configs through a file and back, comparing types and
 * text. The second writes one broken file per row and expects a single error and a replacement
 * asset. In both, the file is written before Run is first touched, and the constructor has
 * registered the game types by then.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Game.Tests;

public sealed class SkillFileTests : ContentRun
{
    private const string Folder = "Characters/Group_7/SkillConfig/Active";
    private const string Actions = SkillEventTypes.ActionsNamespace;

    private static readonly SkillId Id = new("7_Skill1_1");

    public SkillFileTests() => GameTypes.Define();

    [Fact]
    public void Every_registered_action_reads_back_as_it_was_written_and_has_valid_defaults()
    {
        // Creates the actions from the registry, so a newly registered one is tested without being
        // listed here; it needs a public parameterless constructor. ToList matters: without it,
        // each enumeration would create new objects and the values set below would be lost.
        var actions = TypeNames.DerivedFrom(typeof(BaseAction)).Select(known => (BaseAction)Activator.CreateInstance(known.Type)!).ToList();
        // Single also checks that the type is registered exactly once, as it throws on none or
        // several.
        actions.OfType<AutoCastAction>().Single().autoCastWith = "Resurrect";
        actions.OfType<TeleportAction>().Single().mode = new TeleportAction.AroundTargetMode { size = new(4, 5) };
        actions.OfType<CameraAction>().Single().fx = new CameraAction.FadeFx();
        // Adds a second teleport so that both modes go through the file. It has to come after the
        // Single call above, which would throw on two teleports.
        actions.Add(new TeleportAction { mode = new TeleportAction.AroundTeamMateMode() });
        // Wraps each config in a ModifierAction of its own. Abstract configs are skipped because
        // they cannot be instantiated.
        actions.AddRange(
            from known in TypeNames.DerivedFrom(typeof(BaseModifierConfig))
            where !known.Type.IsAbstract
            select new ModifierAction { modifierConfig = (BaseModifierConfig)Activator.CreateInstance(known.Type)! }
        );
        var asset = new SkillFrameConfig
        {
            eventCollection = [Phase([.. actions.Select(action => At(3, action))]), Phase(On(2, new DashAction()))],
        };
        // Has to run before the file is written: it turns the event collection into the text lines
        // in asset.events, which are compared again below.
        asset.SerializeEventCollection();
        Write($"{Folder}/2/{Id}.json", Json.Write(asset));
        Assert.NotNull(Run);

        // Play style 2 corresponds to the subfolder "2" that the file was written to.
        var read = SkillLibrary.Read(SkillLibrary.PathOf(7, Id, playStyle: 2), out var faults);

        Assert.True(faults.Count == 0, string.Join("\n", faults));
        // Only the first phase is compared by type. The text comparison after it also covers the
        // field values and the second phase.
        Assert.Equal(actions.Select(action => action.GetType()), read!.eventCollection[0].events.Select(each => each.action.GetType()));
        Assert.Equal(asset.events, Json.WriteLines(read.eventCollection));
        Assert.Contains(asset.events, line => line.Contains($"\"{Actions}.TeleportAction+AroundTargetMode\""));
    }

    /// <summary>
    /// A row gives the skill class, an action as type name, colon and JSON, and the start of the
    /// message expected after the file's key.
    /// </summary>
    [Theory]
    [InlineData("Nonsense", "", "skillClassName: \"Nonsense\" is neither")]
    [InlineData("Character7Skill1", "", "skillClassName: there is no skill class")]
    [InlineData("DefaultSkill", "FileAction:{}", "events[0].events[0].action: Read unrecognized type")]
    [InlineData("DefaultSkill", """JumpAction:{"requirement":"Sky"}""", "events[0].events[0].action: bad Requirement")]
    [InlineData("DefaultSkill", """VfxAction:{"baseVfx":null}""", "events: ")]
    [InlineData(
        "DefaultSkill",
        """SoundAction:{"audioPath":"Audio/None"}""",
        "events[0].events[0].action: there is no sound \"Audio/None\""
    )]
    [InlineData(
        "DefaultSkill",
        """TeleportAction:{"mode":{"__type__":"@.TeleportAction+AroundTargetMode","__value__":{"aTemplate":"None"}}}""",
        "events[0].events[0].action: there is no template"
    )]
    [InlineData(
        "DefaultSkill",
        """CastProjectileAction:{"plainEventsByOnHitPhases":[{"onHitPhase":"Never"}]}""",
        "events[0].events[0].action.plainEventsByOnHitPhases[0]: bad OnHitPhase"
    )]
    [InlineData(
        "DefaultSkill",
        """ModifierAction:{"modifierConfig":{"__type__":"Combat.Skills.ModifierConfigs.Modifiers.BlastModifierConfig","__value__":{"animationMixingTable":["UpperToFallLoop;Play;0"]}}}""",
        "events[0].events[0].action.modifierConfig: Missing AnimationMixing for FallLoopToLie"
    )]
    [InlineData(
        "DefaultSkill",
        """ModifierAction:{"modifierConfig":{"__type__":"Combat.Skills.ModifierConfigs.Modifiers.TripModifierConfig","__value__":{"animationMixingTable":["Upper;Play;0"]}}}""",
        "events[0].events[0].action.modifierConfig: bad AnimationMixing"
    )]
    [InlineData(
        "DefaultSkill",
        """ModifierAction:{"modifierConfig":{"__type__":"Combat.Skills.ModifierConfigs.Modifiers.SfxModifierConfig","__value__":{"audioClips":[{"audioPath":"None"}]}}}""",
        "events[0].events[0].action.modifierConfig.audioClips[0]: there is no sound"
    )]
    [InlineData("ChargeSkill", "", "extras: bad InputType")]
    [InlineData(null, "", "file: there is no such skill file")]
    public void A_bad_file_is_reported_once_with_key_and_reason_and_replaced(string? className, string action, string expected)
    {
        // The bad extras are in every row but matter only to ChargeSkill; the other rows expect
        // one error, and it is about something else.
        var asset = new SkillFrameConfig { skillClassName = className!, extras = ["""{"inputType":"Shout"}"""] };
        // The limit of 2 cuts at the first colon only, so the JSON keeps its own: "FileAction:{}"
        // gives "FileAction" and "{}". An empty action gives a single part, the pattern fails and
        // no events are set. An @ in the JSON becomes the actions namespace.
        if (action.Split(':', 2) is [var type, var value])
            asset.events =
            [
                $$$"""[{"events":[{"action":{"__type__":"{{{Actions}}}.{{{type}}}","__value__":{{{value.Replace("@", Actions)}}} }}]}]""",
            ];
        // Without a class name the file is saved as "Other", so the requested one does not exist.
        Write($"{Folder}/{(className == null ? "Other" : Id)}.json", Json.Write(asset));
        Assert.NotNull(Run);
        var errors = new List<string>();
        // Subscribed only now, so errors logged while the content was starting up are not counted.
        Log.Written += Note;

        var loaded = SkillLibrary.Load(7, Id);
        var again = SkillLibrary.Load(7, Id);

        Log.Written -= Note;
        Assert.True(loaded.IsStandIn);
        // The second load returns the same object. As the listener covered both loads, the single
        // error below also shows that the repeat was not reported again.
        Assert.Same(loaded, again);
        Assert.StartsWith($"{Folder}/{Id} {expected}", Assert.Single(errors));

        void Note(LogEntry entry)
        {
            if (entry.Level == LogLevel.Error)
                errors.Add(entry.Text);
        }
    }
}
