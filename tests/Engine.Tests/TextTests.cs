/*
 * Checks how texts are stripped of marks, broken into lines, measured, typed and drawn. The base
 * constructor gets the game's real content folder, so the expected sizes hold for those fonts and
 * change with them. The Label helper builds a label of font size 20 whose values can be read at
 * once, while the typing and drawing tests feed input or add a view and then run a frame before
 * they look at the result.
 */
namespace Vitrail.Engine.Tests;

/// <summary>Texts as the game's own fonts set them.</summary>
public sealed class TextTests() : TestRun(GameContent)
{
    internal static string GameContent
    {
        get
        {
            // Climbs from the folder of the test binaries to the first one that holds
            // content/Fonts, so the tests have to run from somewhere below it.
            var folder = new DirectoryInfo(AppContext.BaseDirectory);
            while (!Directory.Exists(Path.Combine(folder.FullName, "content", "Fonts")))
                folder = folder.Parent!;
            return Path.Combine(folder.FullName, "content");
        }
    }

    private static Label Label(string text, int width = 200, int height = 100, TextFit fit = TextFit.Overflow)
    {
        var label = new Label(text)
        {
            FontSize = 20,
            Fit = fit,
            Pivot = Pivot.TopLeft,
        };
        label.SetSize(width, height);
        SceneObject.Create("label").Add(label);
        return label;
    }

    /// <summary>
    /// Six or eight hex digits in brackets count as a colour mark, while five digits, empty
    /// brackets and an unclosed bracket stay as text. End marks without a start are dropped too.
    /// </summary>
    [Theory]
    [InlineData("[b]Deals[/b] [7fe39a]5 [ffb95e80]fire[-] damage[-]", "Deals 5 fire damage")]
    [InlineData("a [x] [] [12345] [ b", "a [x] [] [12345] [ b")]
    [InlineData("[-][/b]lone ends", "lone ends")]
    public void Marks_are_not_read(string text, string plain)
    {
        Assert.Equal(plain, Markup.Strip(text));
        Assert.Equal(Label(plain).Lines, Label(text).Lines);
    }

    [Theory]
    [InlineData("The light runs out", "The |light |runs |out")]
    [InlineData("half-glass", "half-|glass")]
    [InlineData("光は「夜」、走る。", "光|は|「夜」、|走|る。")]
    [InlineData("빛이 거리로", "빛이 |거리로")]
    [InlineData("แสง\u200bไหล\u200bออก", "แสง\u200b|ไหล\u200b|ออก")]
    public void Each_script_breaks_where_it_may(string text, string parts)
    {
        // Rebuilds the text with a bar before each letter that may begin a line: one that follows
        // a space, or one where LineBreaks allows a break. Spaces get no bar themselves, so they
        // stay at the end of the part before them.
        var broken = string.Concat(
            text.Select(
                (letter, i) =>
                    i > 0 && !LineBreaks.IsSpace(letter) && (LineBreaks.IsSpace(text[i - 1]) || LineBreaks.IsAllowed(text, i))
                        ? $"|{letter}"
                        : $"{letter}"
            )
        );
        Assert.Equal(parts, broken);

        // So narrow a line holds one part each.
        var label = Label(text, 62);
        Assert.InRange(label.TextSize.Width, 20, 62);
        Assert.InRange(label.Lines, 2, 4);
        Assert.Empty(Problems);
    }

    [Fact]
    public void The_next_line_reads_the_new_size()
    {
        var label = Label("1", fit: TextFit.FreeSize);
        var narrow = label.Width;
        label.Text = "1 000 000";
        Assert.True(label.Width > narrow * 5);
        label.Fit = TextFit.FreeHeight;
        label.Width = 60;
        // The width now stays at 60 and the height follows: the number breaks at a space into two
        // lines of 25 each, hence 50 below.
        Assert.Equal((60, 2), (label.Width, label.Lines));
        Assert.Equal(50, label.Height);
    }

    [Fact]
    public void A_centred_text_leaves_no_word_alone_on_its_last_line()
    {
        const string text = "The light runs into the streets and gets up";
        // Ten units less than the whole text needs on one line, which forces a second line.
        var room = Label(text, fit: TextFit.FreeSize).Width - 10;
        var label = Label(text, room);
        label.Alignment = TextAlignment.Left;
        // Aligned left, the first line takes all the words that fit, so the widest line nearly
        // fills the room.
        Assert.InRange(label.TextSize.Width, room * 0.9, room);

        label.Alignment = TextAlignment.Center;
        Assert.Equal(2, label.Lines);
        // Centred, the words are shared out over both lines, so the widest is only about half the
        // room.
        Assert.InRange(label.TextSize.Width, room * 0.45, room * 0.65);
    }

    [Fact]
    public void A_long_text_gets_smaller_until_it_fits()
    {
        var label = Label("A text that is much longer than the place it has got", 120, 50, TextFit.Shrink);
        // The lower bounds matter as much as the upper ones: they catch a text that shrank far
        // more than the place of 120 by 50 asks for.
        Assert.InRange(label.TextSize.Height, 25, 51);
        Assert.InRange(label.TextSize.Width, 60, 120);
    }

    [Fact]
    public void An_unchanged_text_is_not_processed_again()
    {
        var label = Label("12 480");
        var received = 0;
        label.TextChanged += () => received++;
        // Reading the size first gets the initial layout done, so that its allocations stay out of
        // the measured loop.
        _ = label.TextSize;
        var bytes = Allocations.Of(() =>
        {
            for (var i = 0; i < 1000; i++)
            {
                label.Text = "12 480";
                _ = label.Width;
            }
        });
        Assert.Equal((0, 0L), (received, bytes));
    }

    [Fact]
    public void Players_type_into_a_line()
    {
        var view = InterfaceView.Create("view", 8, 1);
        Scenes.Add(view);
        var owner = Kit.TextInput("name", limit: 5);
        owner.SetLayerOfAll(8);
        owner.Parent = view;
        var input = owner.Get<TextInput>()!;
        Interface.Press(owner);
        Assert.True(Interface.IsTyping);
        Input.FeedText("[b]Durud");
        Frames(1);
        // The limit of 5 counts the typed brackets as letters, so "[b]Durud" is cut after "Du".
        // What a player types is shown as it is and not taken for marks.
        Assert.Equal("[b]Du", input.Text);
        Assert.Equal("[b]Du", ((ITextSource)input.label).ShownText);
        Input.Feed(Key.Backspace, true);
        Frames(1);
        Input.Feed(Key.Backspace, false);
        Input.Feed(Key.Enter, true);
        // Fed keys take effect in the next frame, so a handler added after the Enter key was fed
        // still gets the text.
        string? submitted = null;
        input.Submitted += text => submitted = text;
        Frames(1);
        Assert.Equal(("[b]D", false), (submitted, Interface.IsTyping));

        input.Propose("Ember");
        Interface.Press(owner);
        // The first letter replaces the whole proposed text and the second is appended to it,
        // which is why the letters come in separate frames.
        foreach (var letter in "Al")
        {
            Input.FeedText($"{letter}");
            Frames(1);
        }
        Assert.Equal("Al", input.Text);
    }

    [Theory]
    [InlineData(Key.V, Key.V, true)]
    [InlineData(Key.V, Key.Period, false)]
    [InlineData(Key.Period, Key.Period, true)]
    public void Ctrl_pastes_with_the_key_marked_V(Key marked, Key pressed, bool pastes)
    {
        // The second entry has to come last: when the marked key is V itself, it overwrites "K"
        // and V keeps its label. Otherwise V is labelled K and the other key takes over pasting.
        KeyLabels.UseLayout(new Dictionary<string, string> { ["V"] = "K", [marked.Label()] = "V" });
        var owner = Kit.TextInput("name");
        Scenes.Add(InterfaceView.Create("view", 8, 1).With(owner));
        owner.Get<TextInput>()!.StartTyping();
        Application.Clipboard = "Ember";
        // A quick press is over within one frame.
        foreach (var isDown in new[] { true, false })
        {
            Input.Feed(Key.LeftControl, isDown);
            Input.Feed(pressed, isDown);
        }
        Frames(1);
        Assert.Equal(pastes ? "Ember" : "", owner.Get<TextInput>()!.Text);
    }

    [Fact]
    public void A_message_shows_a_long_path_whole()
    {
        const string path = @"C:\Users\Анна\AppData\Local\Vitrail";
        // The narrow picture has to wrap the path and the wide one does not. Nearly equal ink in
        // both means that no letters were cut off.
        Assert.InRange(Ink(path, 120) / Ink(path, 1000), 0.97, 1.03);
        Assert.True(Ink("Анна", 120) > 0);

        static double Ink(string text, int width)
        {
            using var font = File.OpenRead(Path.Combine(GameContent, "Fonts/Exo2-Medium.ttf"));
            using var picture = MessagePicture.Draw(text, font, width);
            return picture.Pixels.Sum(pixel => pixel.Alpha);
        }
    }

    [Fact]
    public void Many_panes_between_texts_are_drawn_without_a_texture()
    {
        var view = InterfaceView.Create("view", 8, 1);
        view.With(Kit.Button("a", "A"), new SceneObject("stone", new Shape(new FrameForm(Look.Glass), 80, 80)), Kit.Button("b", "B"));
        view.SetLayerOfAll(8);
        Scenes.Add(view);
        Frames(1);
        // The buttons need a texture for their texts, and the glass pane between them has none, so
        // it splits the drawing into three batches.
        Assert.Equal([true, false, true], Drawing.Build().Batches.Select(batch => batch.State.Texture != null));
    }

    [Fact]
    public void Plain_panes_and_texts_are_drawn_together()
    {
        var view = InterfaceView.Create("view", 8, 1);
        view.With(Kit.Button("a", "A").At(-150, 0), Kit.Button("b", "B").At(150, 0), Kit.Icon("nothing", "no such icon"));
        view.SetLayerOfAll(8);
        Scenes.Add(view);
        Frames(1);
        var frame = Drawing.Build();
        Assert.Single(frame.Batches);

        var device = new SoftwareDevice();
        device.Draw(frame, 1280, 720);
        var pixels = device.Pixels();
        // The green of a button beside its text, and nothing between the buttons.
        var at = (360 * 1280 + 490 - 60) * 4;
        Assert.True(pixels[at + 1] > pixels[at] + 40);
        Assert.Equal(0, pixels[(360 * 1280 + 640) * 4 + 1]);
    }
}
