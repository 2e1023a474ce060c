/*
 * Turns the words of a tour line into an action, in two phases. Read looks up the verb, lets its
 * entry consume the words and rejects leftovers, so badly formed arguments throw a FormatException
 * before anything is played. The returned closures run later against a stage; names, keys and
 * window size are looked up only then, and what can't be done throws a TourException. Steps that
 * point or hold keys share Point and HoldKeys, which feed input and play frames in between so that
 * the game meets each state.
 */
using System.Globalization;

namespace Vitrail.Engine;

/// <summary>The steps of the tour language. Each parses its arguments once and returns its action.</summary>
internal static class TourSteps
{
    /// <summary>Seconds that a step waits for something, unless it says "within".</summary>
    private const float Timeout = 10;

    /// <summary>
    /// At 60 frames a second this is 0.05 seconds.
    /// </summary>
    private const int FramesPressed = 3;

    /// <summary>
    /// The first word of each usage text is the verb that Read matches, so rewording a usage can
    /// rename its step. Tour puts extra steps behind these, and the first match wins: an extra step
    /// can't replace a verb listed here.
    /// </summary>
    public static readonly TourStepKind[] Kinds =
    [
        new("press NAME [SECONDS]", "presses the thing of a name or of PARENT/NAME, or holds it", Press),
        new("click X Y", "presses a place of a 1280 x 720 screen, from its top left corner", Click),
        new("drag X Y to X Y [SECONDS]", "presses a place and lets go at another", Drag),
        new("hold KEY... SECONDS", "holds keys or controls together", Hold),
        new("down KEY...", "presses keys or controls and keeps them so", line => Feed(line, true)),
        new("up KEY...", "lets go of them", line => Feed(line, false)),
        new("tap KEY...", "presses keys or controls one after the other", Tap),
        new("type \"text\"", "types characters", Type),
        new(
            "wait SECONDS, wait [no] scene|object|label NAME [within SECONDS]",
            "plays on for a time, or until something is there",
            WaitFor
        ),
        new("expect [no] scene|object|label NAME, expect error \"text\"", "fails unless it is so now", Expect),
        new("open SCENE", "goes to a scene", Open),
        new(
            "picture NAME",
            "keeps what is seen, and checks it for text keys, missing pictures, cut texts, and misplaced or unreachable controls",
            Picture
        ),
        new("measure FRAMES", "prints what frames cost", Measure),
        new("size WIDTH HEIGHT, size reset", "changes the size of the window, or restores the first one", Size),
        new("replay LANGUAGE...", "asks the tests to play the tour again in these languages, at 4:3", Replay),
        new("pass HOURS", "lets the calendar go on", Pass),
    ];

    public static Action<TourStage> Read(TourLine line, TourStepKind[] kinds)
    {
        var verb = line.TakeWord("a step");
        if (Array.Find(kinds, each => each.Verb == verb) is not { } kind)
            throw new FormatException($"there is no step \"{verb}\"; the steps are {string.Join(", ", kinds.Select(each => each.Verb))}");
        var step = kind.Read(line);
        // Words left over mean a mistake in the line: "click 10 20 30" fails with "30" as too
        // much.
        return line.AtEnd ? step : throw new FormatException($"\"{line.TakeWord("")}\" is too much; write {kind.Usage}");
    }

    private static Action<TourStage> Press(TourLine line)
    {
        var name = line.TakeWord("the name of something");
        var frames = line.AtEnd ? FramesPressed : ToFrames(line.TakeNumber("a time"));
        return stage =>
        {
            // Looks the thing up when played, since earlier steps decide what exists. PlaceOf may
            // scroll to it, so the check for something lying over it has to come afterwards.
            var place = TourQueries.PlaceOf(name);
            TourQueries.ExpectOpen(name, place);
            Point(stage, place, place, frames);
        };
    }

    private static Action<TourStage> Click(TourLine line)
    {
        var place = TakePlace(line);
        // Converts at play time because an earlier size step may have changed the window.
        return stage => Point(stage, ToPixels(place), ToPixels(place), FramesPressed);
    }

    private static Action<TourStage> Drag(TourLine line)
    {
        var from = TakePlace(line);
        if (!line.Take("to"))
            throw new FormatException("\"to\" and a second place are needed");
        var to = TakePlace(line);
        // Without a time the drag lasts 0.3 seconds, which is 18 frames.
        var frames = ToFrames(line.AtEnd ? 0.3f : line.TakeNumber("a time"));
        return stage => Point(stage, ToPixels(from), ToPixels(to), frames);
    }

    private static Action<TourStage> Hold(TourLine line)
    {
        var words = new List<string> { line.TakeWord("a key") };
        float seconds;
        // Collects keys up to the first word that reads as a number: "hold A B 0.5" holds A and B
        // for 30 frames. A line without a number runs out of words, and TakeWord reports the
        // missing time.
        for (
            var word = line.TakeWord("a time");
            !float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out seconds);
            word = line.TakeWord("a time")
        )
            words.Add(word);
        return stage => HoldKeys(stage, words.ConvertAll(KeyOf), ToFrames(seconds));
    }

    private static Action<TourStage> Tap(TourLine line)
    {
        var words = new List<string>();
        do words.Add(line.TakeWord("a key"));
        while (!line.AtEnd);
        return stage =>
        {
            // Each key is down for three frames and up for one before the next begins, so two keys
            // take eight frames.
            foreach (var word in words)
                HoldKeys(stage, [KeyOf(word)], FramesPressed);
        };
    }

    private static Action<TourStage> Feed(TourLine line, bool isDown)
    {
        var words = new List<string>();
        do words.Add(line.TakeWord("a key"));
        while (!line.AtEnd);
        // Plays no frame itself; the keys keep this state for the steps that follow, until
        // something feeds them again.
        return _ =>
        {
            foreach (var word in words)
                Input.Feed(KeyOf(word), isDown);
        };
    }

    private static Action<TourStage> Type(TourLine line)
    {
        var text = line.TakeWord("a text");
        return stage =>
        {
            Input.FeedText(text);
            stage.Frame();
        };
    }

    private static Action<TourStage> WaitFor(TourLine line)
    {
        var isAbsence = line.Take("no");
        // A null condition has consumed no word, so the same word can still be read as a number of
        // seconds.
        if (TakeCondition(line) is not { } test)
        {
            var seconds = line.TakeNumber("a time, or scene, object or label");
            return stage => stage.Frames(ToFrames(seconds));
        }
        var timeout = line.Take("within") ? line.TakeNumber("a time") : Timeout;
        return stage =>
        {
            // Comparing with the flag serves both forms: "wait label X" ends once the test is
            // true, "wait no label X" once it is false. The test comes before the first frame, so
            // a condition that already holds costs no time.
            if (!stage.Until(() => test.IsTrue(stage) != isAbsence, timeout))
                throw test.Failure(isAbsence);
        };
    }

    private static Action<TourStage> Expect(TourLine line)
    {
        if (line.Take("error"))
        {
            var text = line.TakeWord("a part of the message");
            // Removes the matching entry from the stage's errors; one that stays there makes the
            // tour fail at its end.
            return stage => stage.TakeError(text);
        }
        var isAbsence = line.Take("no");
        var test = TakeCondition(line) ?? throw new FormatException("scene, object or label is needed");
        return stage =>
        {
            // Judges the present state without playing a frame, unlike the waiting form.
            if (test.IsTrue(stage) == isAbsence)
                throw test.Failure(isAbsence);
        };
    }

    private static Action<TourStage> Open(TourLine line)
    {
        var scene = line.TakeWord("the name of a scene");
        return stage =>
        {
            if (!Scenes.IsKnown(scene))
                throw new TourException($"there is no scene \"{scene}\"");
            Scenes.Load(scene);
            stage.Frames(2);
        };
    }

    private static Action<TourStage> Picture(TourLine line)
    {
        var name = line.TakeWord("a name");
        return stage =>
        {
            // The frame comes first so that the checks look at the state it leaves. With pictures
            // switched off the name is null: no file is written, but the checks still run.
            stage.Frame(stage.KeepsPictures ? name : null, isShown: true);
            var faults = ScreenCheck.FindFaults().Concat(GamepadCheck.FindFaults());
            // Faults are gathered rather than thrown; Tour.Play reports them together after the
            // last step.
            stage.ScreenFaults.AddRange(faults.Select(fault => $"line {line.Number}, picture {name}: {fault}"));
        };
    }

    private static Action<TourStage> Measure(TourLine line)
    {
        // The cast drops fractions, so 10.9 measures 10 frames.
        var frames = (int)line.TakeNumber("a number of frames");
        return stage => stage.Print(FrameProfiler.Measure(stage, frames));
    }

    private static Action<TourStage> Size(TourLine line)
    {
        (int, int)? size = line.Take("reset") ? null : ((int)line.TakeNumber("a width"), (int)line.TakeNumber("a height"));
        return stage =>
        {
            // Null stands for "reset", which returns to the size the stage noted when it was
            // created.
            var (width, height) = size ?? stage.FirstSize;
            stage.Resize(width, height);
            // The new size may take effect late, so this plays up to 60 frames until the screen
            // reports it.
            if (!stage.Until(() => (Screen.Width, Screen.Height) == (width, height), 1))
                throw new TourException($"expected a window of {width} x {height}, but it has {Screen.Width} x {Screen.Height}");
            stage.Frame();
        };
    }

    /// <summary>See <see cref="Tour.ReplayLanguages"/>; the step itself does nothing.</summary>
    private static Action<TourStage> Replay(TourLine line)
    {
        // Consumes the codes so that Read finds nothing left over; Tour.ReplayLanguages takes them
        // from the line's text.
        do line.TakeWord("a language");
        while (!line.AtEnd);
        return _ => { };
    }

    private static Action<TourStage> Pass(TourLine line)
    {
        var hours = line.TakeNumber("a number of hours");
        return stage =>
        {
            (stage.Clock ?? throw new TourException("this run's calendar can't be turned")).Advance(TimeSpan.FromHours(hours));
            stage.Frame();
        };
    }

    /// <summary>
    /// At least one frame, even for zero: 0.5 seconds give 30 frames, 0 gives 1.
    /// </summary>
    private static int ToFrames(float seconds) => Math.Max(1, Numbers.Round(seconds / TourStage.FrameSeconds));

    private static Vector2 TakePlace(TourLine line) => new(line.TakeNumber("x"), line.TakeNumber("y"));

    /// <summary>The smallest screen lies in the middle of any window, so a place means the same at every size.</summary>
    private static Vector2 ToPixels(Vector2 place) =>
        (place - new Vector2(Interface.MinWidth, Interface.MinHeight) / 2) * ((float)Screen.Height / Interface.Height)
        + new Vector2(Screen.Width, Screen.Height) / 2;

    /// <summary>A key by its own name, or the first one of a control.</summary>
    private static Key KeyOf(string word)
    {
        // Control names win over key names. A control without keys yields the default value of
        // Key.
        if (Controls.IsKnown(word))
            return Controls.KeysOf(word).FirstOrDefault();
        // Upper and lower case must match the name in the enum.
        return Enum.TryParse<Key>(word, out var key)
            ? key
            : throw new TourException($"there is no key or control \"{word}\"; the controls are {string.Join(", ", Controls.Names)}");
    }

    /// <summary>Moves the mouse to a position, presses, and releases at another after the given number of frames.</summary>
    private static void Point(TourStage stage, Vector2 from, Vector2 to, int frames)
    {
        // Arrives unpressed for one frame, so the press begins at the start place.
        Feed(from, false);
        for (var i = 0; i < frames; i++)
            Feed(Vector2.Lerp(from, to, i / Math.Max(1f, frames - 1)), true);
        Feed(to, false);

        void Feed(Vector2 place, bool isDown)
        {
            Input.FeedPointer(0, PointerKind.Mouse, place, isDown);
            stage.Frame();
        }
    }

    private static void HoldKeys(TourStage stage, List<Key> keys, int frames)
    {
        // All keys go down before a frame is played, so the game meets them together.
        foreach (var key in keys)
            Input.Feed(key, true);
        stage.Frames(frames);
        foreach (var key in keys)
            Input.Feed(key, false);
        // Lets the game notice the release before the next step.
        stage.Frame();
    }

    /// <summary>
    /// Take moves on only when the word matches, so null leaves the line untouched for the caller.
    /// </summary>
    private static TourCondition? TakeCondition(TourLine line)
    {
        if (line.Take("scene"))
            return new SceneCondition(line.TakeWord("the name of a scene"));
        if (line.Take("object"))
            return new ObjectCondition(line.TakeWord("a name"));
        if (line.Take("label"))
            return new LabelCondition(line.TakeWord("a text"));
        return null;
    }
}
