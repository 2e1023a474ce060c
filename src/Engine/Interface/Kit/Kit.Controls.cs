namespace Vitrail.Engine;

public static partial class Kit
{
    private const int MinButtonWidth = 180;

    /// <summary>A stone that widens with its text, unless it is given a width.</summary>
    /// <param name="label">The name of the text on it.</param>
    public static SceneObject Button(
        string name,
        string text,
        Tone tone = Tone.Green,
        int width = 0,
        int height = Look.ButtonHeight,
        string label = "label"
    ) => Stone(name, tone, new RowFlow(), width, height).With(ButtonText(label, text, height, wraps: height >= 40));

    /// <summary>A small stone with the icon "sp_icon".</summary>
    public static SceneObject IconButton(string name, string icon, Tone tone = Tone.Violet, int size = 46) =>
        Pressable(name, new KnobForm(Look.Of(tone)), size, size).With(Icon("sp_icon", icon, size * 6 / 10));

    public static SceneObject CloseButton(string name = "btn_close") => IconButton(name, "close", Tone.Red, 44);

    /// <summary>A stone with a text above a <see cref="Price"/>; without a text the price stands in the middle.</summary>
    public static SceneObject PriceButton(
        string name,
        string text,
        string icon,
        string price = "",
        Tone tone = Tone.Green,
        int width = 0,
        int height = 64,
        string label = "lb_button",
        string priceLabel = "lb_price",
        string priceIcon = "sp_price"
    ) =>
        Stone(name, tone, new ColumnFlow(), width, height)
            .Gap(0)
            .With(ButtonText(label, text, Look.ButtonHeight, wraps: false), Price("price", icon, price, priceLabel, priceIcon));

    /// <summary>An icon beside a number.</summary>
    public static SceneObject Price(string name, string icon, string price = "", string label = "lb_price", string iconName = "sp_price") =>
        Row(name, Icon(iconName, icon, 26), OneLine(Text(label, price, TextLook.Strong))).Gap(6);

    /// <summary>Tabs of equal width side by side; the first is selected.</summary>
    public static SceneObject TabBar(string name, params IEnumerable<SceneObject> tabs) =>
        SelectFirst(Row(name, tabs.Select(tab => tab.Grow())).Gap(7));

    /// <summary>A toggle for a <see cref="TabBar"/>, with the text "label" and, if an icon is given, "sp_icon".</summary>
    public static SceneObject Tab(string name, string text, string? icon = null, int group = Toggle.Siblings) =>
        TabOf(name, text, icon, group, color => new TabForm(color)).Height(Look.TabHeight).Padding(13, 2);

    /// <summary>A <see cref="Tab"/> without icon and label, for templates that arrange their own.</summary>
    public static SceneObject BlankTab(string name) => BlankTab(name, Toggle.Siblings, color => new TabForm(color));

    /// <summary>Tabs one below the other, for the left side of a page; the first is selected.</summary>
    public static SceneObject SideTabs(string name, params IEnumerable<SceneObject> tabs) =>
        SelectFirst(Column(name, tabs).Gap(8).Align(Pivot.Top).Width(210));

    /// <summary>A toggle for <see cref="SideTabs"/>.</summary>
    public static SceneObject SideTab(string name, string text, string? icon = null, int group = Toggle.Siblings) =>
        TabOf(name, text, icon, group, color => new GlassForm(color)).Height(58).Padding(16, 4).Gap(10).Align(Pivot.Left);

    /// <summary>A switch that slides from left to right.</summary>
    public static SceneObject Switch(string name, bool isOn = false)
    {
        const int width = 74,
            height = 32;
        return Toggled(new SceneObject(name, new Shape(new PlateForm(Look.Plate), width, height)), isOn, group: 0)
            .With(
                new SceneObject("off", new Shape(new KnobForm(Look.Of(Tone.Dark)), 28, 28)).At(-20, 0),
                new SceneObject("on").With(
                    new SceneObject("bed", new Shape(new PlateForm(Look.Of(Tone.Green)), width, height)),
                    new SceneObject("knob", new Shape(new KnobForm(Look.Cream), 28, 28)).At(20, 0)
                )
            );
    }

    /// <summary>A box with a tick beside its text "label". With a group, such as <see cref="Toggle.Siblings"/>, one of several.</summary>
    public static SceneObject CheckBox(string name, string text, bool isOn = false, int group = 0)
    {
        var box = new SceneObject("box", new Shape(new KnobForm(Look.Plate), 30, 30)).With(Icon("on", "check", 26));
        return Toggled(Row(name, box, Text("label", text)).Gap(10).Align(Pivot.Left), isOn, group);
    }

    /// <summary>A <see cref="ProgressBar"/> under a text. Without a width it takes that of its column.</summary>
    public static SceneObject Bar(
        string name,
        int width = 0,
        int height = 22,
        Tone tone = Tone.Red,
        string text = "",
        string label = "label"
    ) =>
        Container(name, new BarForm(Look.Plate, 2.4f, 0.3f), new RowFlow { MinWidth = 160 }, [])
            .Size(width, height)
            .Padding(10, 0)
            .With(new ProgressBar())
            .With(new SceneObject("bar", new Shape { Form = new BarForm(Look.Bright(tone)) }).Fill(), BarText(label, text));

    public static SceneObject Slider(string name, int width = 260, Tone tone = Tone.Blue) =>
        Group(name, width, 40)
            .With(new PressArea())
            .With(new Slider())
            .With(
                new SceneObject("bed", new Shape { Form = new BarForm(Look.Plate, 2.4f, 0.3f) }).Fill(bottom: 12, top: 12),
                new SceneObject("bar", new Shape { Form = new BarForm(Look.Bright(tone)) }).Fill(bottom: 12, top: 12),
                new SceneObject("thumb", new Shape(new KnobForm(Look.Cream), 28, 34))
            );

    public static SceneObject TextInput(string name, string hint = "", int width = 260, int limit = 0) =>
        new SceneObject(
            name,
            new Shape(new GlassForm(Look.Plate, 8), width, 44),
            new PressArea(),
            new TextInput { CharacterLimit = limit }
        ).With(
            Text("text", "", TextLook.Strong, width, pivot: Pivot.Left).Fill(16, 16),
            Text("hint", hint, TextLook.Hint, width, pivot: Pivot.Left).Fill(16, 16),
            new SceneObject("caret", new Shape(new PlainForm(Look.Gold, 0), 2, 24)).Hidden()
        );

    /// <param name="items">Shown as they are; the view usually sets them.</param>
    public static SceneObject DropDown(string name, int width = 200, params ReadOnlySpan<string> items)
    {
        var dropDown = new DropDown();
        dropDown.SetItems([.. items]);
        var text = OneLine(Text("text", dropDown.Value, TextLook.Strong)).Grow();
        return Container(name, new GlassForm(Look.Of(Tone.Dark), 8), new RowFlow(), [text, Icon("sp_arrow", "arrow-down", 22)])
            .Size(width, 42)
            .Padding(Look.Gap, 0)
            .Gap(6)
            .With(new PressArea())
            .With(new Button { Scales = false })
            .With(dropDown);
    }

    /// <summary>For new pieces: a button of any form and a fixed size.</summary>
    public static SceneObject Pressable(string name, Form form, int width, int height) =>
        new(name, new Shape(form, width, height), new PressArea(), new Button());

    /// <summary>The open entries of a drop-down, over everything else of its camera; a press beside them closes it.</summary>
    internal static SceneObject OpenList(DropDown dropDown)
    {
        const int maxShown = 7;

        var (control, own) = (dropDown.Owner, dropDown.Get<Widget>()!);
        var height = Math.Min(dropDown.Items.Count, maxShown) * own.Height + 20;
        var depth = Scenes.FindAll<Panel>().Where(panel => panel.Owner.Layer == control.Layer).Max(panel => panel.Depth) + 1;
        var entries = Column("rows", dropDown.Items.Select(item => Entry(dropDown, item).Height(own.Height - 2))).Gap(2);
        var fitsBelow = HitTest.Middle(control).Y - own.Height / 2f - height > -Interface.Height / 2f;
        var open = new SceneObject("open list", new Panel { Depth = depth }).With(
            Mask("outside", 0.01f).OnClick(dropDown.Close),
            Container("frame", new FrameForm(Look.GlassDeep, 8, 3), new ColumnFlow(), [List("entries", entries)])
                .Size(own.Width + 4, height)
                .Padding(2, 4)
                .With(new PressArea())
                .At(own.LocalRect.Center.X, own.LocalRect.Center.Y + (fitsBelow ? -1 : 1) * (own.Height + height) / 2f)
        );
        open.SetLayerOfAll(control.Layer);
        open.Parent = control;
        // A list around the control would cut it off.
        open.SetParent(control.GetInParents<InterfaceView>()?.Owner ?? control.Root, keepWorldPlace: true);
        return open;
    }

    private static SceneObject Entry(DropDown dropDown, string item)
    {
        var form = new PlainForm(item == dropDown.Value ? Look.Of(Tone.Violet) : Look.Plate, 3);
        return Container("entry", form, new RowFlow(), [OneLine(Text("label", item, TextLook.Strong)).Grow()])
            .Padding(10, 0)
            .With(new Button { Scales = false })
            .OnClick(() =>
            {
                dropDown.Close();
                dropDown.Value = item;
            });
    }

    private static SceneObject Stone(string name, Tone tone, Flow flow, int width, int height)
    {
        flow.MinWidth = MinButtonWidth * Math.Min(height, Look.ButtonHeight) / Look.ButtonHeight;
        return Pressable(name, new ButtonForm(Look.Of(tone)), width, height)
            .With(flow)
            .Padding(height * 7 / 20 + (width > 0 ? 2 : 8), 3)
            .Stretch(false);
    }

    private static SceneObject ButtonText(string name, string text, int buttonHeight, bool wraps)
    {
        var made = Text(name, text, TextLook.Button);
        var label = made.Get<Label>()!;
        (label.Wraps, label.FontSize) = (wraps, Math.Clamp(buttonHeight * 2 / 5, 14, 22));
        return made;
    }

    /// <summary>Its outline sets it off from the bright glass below.</summary>
    private static SceneObject BarText(string name, string text)
    {
        var made = OneLine(Text(name, text, TextLook.Value));
        made.Get<Label>()!.Outline = 2.2f;
        return made;
    }

    private static SceneObject OneLine(SceneObject text)
    {
        text.Get<Label>()!.Wraps = false;
        return text;
    }

    private static SceneObject TabOf(string name, string text, string? icon, int group, Func<Color, Form> form)
    {
        var tab = BlankTab(name, group, form);
        if (icon != null)
            tab.With(Icon("sp_icon", icon, 28));
        return tab.With(Text("label", text, TextLook.Strong));
    }

    private static SceneObject BlankTab(string name, int group, Func<Color, Form> form)
    {
        var tab = Row(
            name,
            new SceneObject("off", new Shape { Form = form(Look.Of(Tone.Dark)) }).Fill(),
            new SceneObject("on", new Shape { Form = form(Look.Of(Tone.Amber)) }).Fill()
        );
        tab.Get<Flow>()!.MinWidth = 114;
        return Toggled(tab.Gap(4).Align(Pivot.Center), isOn: false, group);
    }

    private static SceneObject Toggled(SceneObject piece, bool isOn, int group)
    {
        var toggle = new Toggle { Group = group };
        toggle.Start(isOn);
        return piece.With(new PressArea()).With(new Button { Scales = false }).With(toggle);
    }

    private static SceneObject SelectFirst(SceneObject tabs)
    {
        tabs.GetInChildren<Toggle>()?.Start(true);
        return tabs;
    }
}
