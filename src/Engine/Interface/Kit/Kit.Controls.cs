namespace Vitrail.Engine;

public static partial class Kit
{
    /// <summary>A pressable stone with its text on the child "label".</summary>
    public static SceneObject Button(string name, string text, Tone tone = Tone.Green, int width = 200, int height = Look.ButtonHeight) =>
        Pressable(name, new ButtonForm(Look.Of(tone)), width, height).With(ButtonText("label", text, width, height));

    /// <summary>A small stone with an icon, "sp_icon".</summary>
    public static SceneObject IconButton(string name, string icon, Tone tone = Tone.Violet, int size = 46) =>
        Pressable(name, new KnobForm(Look.Of(tone)), size, size).With(Icon("sp_icon", icon, size * 6 / 10));

    public static SceneObject CloseButton(string name = "btn_close") => IconButton(name, "close", Tone.Red, 44);

    /// <summary>A pressable stone with its text "lb_button" above, and in "table" the icon "sp_price" beside the number "lb_price".</summary>
    public static SceneObject PriceButton(
        string name,
        string text,
        string icon,
        string price,
        Tone tone = Tone.Green,
        int width = 200,
        int height = 64
    )
    {
        var row = Price("table", icon, price);
        var button = Pressable(name, new ButtonForm(Look.Of(tone)), width, height);
        return text == ""
            ? button.With(row)
            : button.With(ButtonText("lb_button", text, width, height).At(0, height * 0.2f), row.At(0, height * -0.2f));
    }

    /// <summary>The icon "sp_price" beside the number "lb_price", together in the middle.</summary>
    public static SceneObject Price(string name, string icon, string price = "") =>
        new SceneObject(name, new Table { Pivot = Pivot.Center, Gap = new(6, 0) }).With(
            Icon("sp_price", icon, 26),
            new SceneObject("lb_price", Look.ApplyStyle(new Label(price) { Fit = TextFit.FreeSize }, TextLook.Strong))
        );

    /// <summary>One tab of a bar: a toggle whose children "on" and "off" show how it stands, with its text on "label".</summary>
    public static SceneObject Tab(string name, string text, int group, int width = 114) =>
        new SceneObject(
            name,
            Sized(new Widget(), width, Look.TabHeight),
            new PressArea(),
            new Button { Scales = false },
            new Toggle { Group = group }
        ).With(
            new SceneObject("off", new Shape(new TabForm(Look.Of(Tone.Dark)), width, Look.TabHeight)),
            new SceneObject("on", new Shape(new TabForm(Look.Of(Tone.Amber)), width, Look.TabHeight)),
            Text("label", text, TextLook.Strong, width - 26).At(0, -1)
        );

    /// <summary>Tabs side by side, named "tab_0" and so on; the first is chosen.</summary>
    public static SceneObject TabBar(string name, int group, params ReadOnlySpan<string> texts)
    {
        const int width = 114,
            gap = 7;
        var bar = Group(name, texts.Length * (width + gap) - gap, Look.TabHeight);
        for (var i = 0; i < texts.Length; i++)
        {
            var tab = Tab($"tab_{i}", texts[i], group, width).At((i - (texts.Length - 1) / 2f) * (width + gap), 0);
            tab.Get<Toggle>()!.Start(i == 0);
            bar.With(tab);
        }
        return bar;
    }

    /// <summary>A switch that slides from left to right.</summary>
    public static SceneObject Switch(string name, bool isOn = false)
    {
        const int width = 74,
            height = 32;
        var toggle = new Toggle();
        toggle.Start(isOn);
        return new SceneObject(
            name,
            new Shape(new PlateForm(Look.Plate), width, height),
            new PressArea(),
            new Button { Scales = false },
            toggle
        ).With(
            new SceneObject("off", new Shape(new KnobForm(Look.Of(Tone.Dark)), 28, 28)).At(-20, 0),
            new SceneObject("on").With(
                new SceneObject("bed", new Shape(new PlateForm(Look.Of(Tone.Green)), width, height)),
                new SceneObject("knob", new Shape(new KnobForm(Look.Cream), 28, 28)).At(20, 0)
            )
        );
    }

    /// <summary>A box with a tick, and its text "label" on the right. With a group, one of several.</summary>
    public static SceneObject CheckBox(string name, string text, bool isOn = false, int group = 0, int width = 220)
    {
        const int box = 30;
        var toggle = new Toggle { Group = group };
        toggle.Start(isOn);
        var left = -width / 2 + box / 2;
        return new SceneObject(name, Sized(new Widget(), width, box + 4), new PressArea(), new Button { Scales = false }, toggle).With(
            new SceneObject("box", new Shape(new KnobForm(Look.Plate), box, box)).At(left, 0),
            Icon("on", "check", 26).At(left, 1),
            Text("label", text, TextLook.Body, width - box - 10, pivot: Pivot.Left).At(left + box / 2 + 10, 0)
        );
    }

    /// <summary>Shows a share; its parts are "bar" and, over them, the text "label".</summary>
    public static SceneObject Bar(string name, int width, int height = 22, Tone tone = Tone.Red, string text = "") =>
        new SceneObject(name, new Shape(new BarForm(Look.Plate, 2.4f, 0.3f), width, height), new ProgressBar()).With(
            new SceneObject("bar", new Shape(new BarForm(Look.Bright(tone)), width, height)),
            Text("label", text, TextLook.Value, width - 20)
        );

    /// <summary>Chooses a share by dragging "thumb".</summary>
    public static SceneObject Slider(string name, int width = 260, Tone tone = Tone.Blue) =>
        new SceneObject(name, Sized(new Widget(), width, 40), new PressArea(), new Slider()).With(
            new SceneObject("bed", new Shape(new BarForm(Look.Plate, 2.4f, 0.3f), width, 16)),
            new SceneObject("bar", new Shape(new BarForm(Look.Bright(tone)), width, 16)),
            new SceneObject("thumb", new Shape(new KnobForm(Look.Cream), 28, 34))
        );

    public static SceneObject TextInput(string name, string hint = "", int width = 260, int limit = 0) =>
        new SceneObject(
            name,
            new Shape(new GlassForm(Look.Plate, 8), width, 44),
            new PressArea(),
            new TextInput { CharacterLimit = limit }
        ).With(
            Text("text", "", TextLook.Strong, width - 32, pivot: Pivot.Left).At(16 - width / 2, 0),
            Text("hint", hint, TextLook.Hint, width - 32, pivot: Pivot.Left).At(16 - width / 2, 0),
            new SceneObject("caret", new Shape(new PlainForm(Look.Gold, 0), 2, 24)).At(16 - width / 2, 0).Hidden()
        );

    public static SceneObject DropDown(string name, int width = 200, params ReadOnlySpan<string> items)
    {
        var dropDown = new DropDown();
        dropDown.SetItems([.. items]);
        return new SceneObject(
            name,
            new Shape(new GlassForm(Look.Of(Tone.Dark), 8), width, 42),
            new PressArea(),
            new Button { Scales = false },
            dropDown
        ).With(
            Text("text", dropDown.Value, TextLook.Strong, width - 56, pivot: Pivot.Left).At(14 - width / 2, 0),
            Icon("sp_arrow", "arrow-down", 22).At(width / 2 - 22, 0)
        );
    }

    /// <summary>The open entries of a drop-down, over everything else of its camera; a press beside them closes it.</summary>
    internal static SceneObject OpenList(DropDown dropDown)
    {
        var (control, own) = (dropDown.Owner, dropDown.Get<Widget>()!);
        var row = own.Height;
        var shown = Math.Min(dropDown.Items.Count, 7);
        var depth = Scenes.FindAll<Panel>().Where(panel => panel.Owner.Layer == control.Layer).Max(panel => panel.Depth) + 1;
        var height = shown * row + 12;

        var open = new SceneObject("open list", new Panel { Depth = depth }) { Layer = control.Layer };
        open.With(Mask("outside", 0.01f).OnClick(dropDown.Close));
        var list = List("entries", own.Width, height - 8, Column("rows", 0));
        list.Get<Panel>()!.Depth = depth + 1;
        var rows = list.FindNearest("rows")!;
        foreach (var item in dropDown.Items)
        {
            var entry = new SceneObject(
                "entry",
                new Shape(new PlainForm(item == dropDown.Value ? Look.Of(Tone.Violet) : Look.Plate, 3), own.Width - 12, row - 2),
                new PressArea(),
                new Button { Scales = false }
            );
            entry.With(Text("label", item, TextLook.Strong, own.Width - 40, pivot: Pivot.Left).At(22 - own.Width / 2, 0));
            entry.OnClick(() =>
            {
                dropDown.Close();
                dropDown.Value = item;
            });
            rows.With(entry);
        }
        // Upwards where there is no room below.
        var below = HitTest.Middle(control).Y - own.Height / 2f - height > -Interface.Height / 2f;
        open.With(
            new SceneObject("frame", new Shape(new FrameForm(Look.GlassDeep, 8, 3), own.Width + 4, height), new PressArea())
                .With(list)
                .At(own.LocalRect.Center.X, own.LocalRect.Center.Y + (below ? -1 : 1) * (row + height) / 2f)
        );
        open.SetLayerOfAll(control.Layer);
        open.Parent = control;
        // A list around the control would cut it off.
        open.SetParent(control.GetInParents<InterfaceView>()?.Owner ?? control.Root, keepWorldPlace: true);
        return open;
    }

    private static SceneObject Pressable(string name, Form form, int width, int height) =>
        new(name, new Shape(form, width, height), new PressArea(), new Button());

    private static SceneObject ButtonText(string name, string text, int width, int height)
    {
        var made = Text(name, text, TextLook.Button, width - height * 7 / 10 - 8, Math.Max(24, height - 12));
        var label = made.Get<Label>()!;
        label.Wraps = height >= 40;
        label.FontSize = Math.Clamp(height * 2 / 5, 14, 22);
        return made;
    }
}
