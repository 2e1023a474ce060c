/*
 * Builds the object tree of the hero selection page and attaches its views. Object names repeat
 * the names of the [Child] fields in those views, so renaming one side means renaming the other.
 * Build lays out a header above a body with the hero tabs, the action buttons and the details. Tab
 * and Fact are shared shells, used for both kinds of tab and for every stat or progress figure.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.CHARACTER_SELECTION_POPUP)]
internal sealed class CharacterSelectionPopupTemplate : ITemplate
{
    /// <summary>
    /// Sets the order in which the tabs appear; a hero left out of this list gets no tab.
    /// </summary>
    private static readonly Character[] TabOrder =
    [
        Character.Davoziv,
        Character.Zoriv,
        Character.Morvak,
        Character.Durud,
        Character.Dazave,
    ];

    /// <summary>
    /// The info container spans both the actions and the details, because its view drives the
    /// buttons as well as the texts. The actions grow, which leaves the details at their fixed
    /// width.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.OpenPage(
                "CharacterSelectionPopup",
                Kit.Row(Kit.Button("btn_back", "BACK", Tone.Violet, height: 44), Kit.Text("lb_title", "CHOOSE_HERO", TextLook.Title).Grow())
                    .Gap(Look.Margin),
                Kit.Row(
                    Kit.Column("tabCharacterContainer", TabOrder.Select(HeroTab)).Gap(16),
                    Kit.Row("infoContainer", Actions().Grow(), Kit.Column(Details())).Grow().With(new CharacterSelectionInfoContainer())
                )
            )
            .With(new CharacterSelectionPopup());

    /// <summary>
    /// Icons and texts start empty and are filled by TabCharacterView. The mask is a translucent
    /// night-coloured layer over the whole tab, shown while the hero is not selected.
    /// </summary>
    private static SceneObject HeroTab(Character hero) =>
        Tab(
                $"tab{hero}",
                Kit.Icon("sp_portrait", "", 72),
                Kit.Column(
                        Kit.Text("lb_tabName", TextLook.Button),
                        Kit.Row(Kit.Icon("sp_style", "", 30), Kit.Text("lb_tabLevel", TextLook.Value)).Gap(6).Align(Pivot.Left)
                    )
                    .Gap(4)
                    .Align(Pivot.Left)
                    .Grow(),
                new SceneObject("mask", new Shape(new PlainForm(Look.Night.WithAlpha(0.3f), 12), 1, 1)).Fill()
            )
            .Size(226, 96)
            .Padding(12, 0)
            .With(new TabCharacterView(hero));

    /// <summary>
    /// Uses the same sp_style name as a hero tab, but in a view of its own that knows its fixed
    /// style.
    /// </summary>
    private static SceneObject StyleTab(PlayStyle style) =>
        Tab($"tab{style}", Kit.Icon("sp_style", "", 52)).Size(96, 68).With(new CharacterSelectionTabView(style));

    /// <summary>
    /// Puts the Button on the tab object itself, where the views fetch it with Get to subscribe to
    /// clicks. The highlight frame is added ahead of the content and fills the tab; both tab views
    /// toggle it by that name.
    /// </summary>
    private static SceneObject Tab(string name, params IEnumerable<SceneObject> content) =>
        Kit.Container(
                name,
                new GlassForm(Look.Of(Tone.Dark)),
                new RowFlow(),
                [new SceneObject("highlight", new Shape(new FrameForm(Look.Of(Tone.Amber), 12, 4), 1, 1)).Fill(), .. content]
            )
            .With(new PressArea())
            .With(new Button());

    /// <summary>On the floor below the hero.</summary>
    private static SceneObject Actions() =>
        Kit.Column(
                Kit.Text("lb_lock", TextLook.Heading),
                Kit.Row(
                    Kit.Button("btn_play", "BTN_PLAY", width: 280, height: 66),
                    Kit.Button("btn_create", "BTN_PLAY", width: 280, height: 66),
                    Kit.Button("btn_try", "BTN_TRY", Tone.Blue, 176, 60),
                    Kit.Button("btn_unlock", "", Tone.Green, 176, 60, label: "lb_unlock"),
                    Kit.Button("btn_buyAll", "ALL_HEROES", Tone.Violet, 176, 60)
                )
            )
            .Gap(4)
            .Align(Pivot.Bottom);

    /// <summary>
    /// The column named styles wraps the style tabs with their two texts, so one Active flag hides
    /// all of them. The level label is created as part of expBar rather than as a separate text.
    /// Skills are numbered from 1, so a maximum of 4 would give skill1 to skill4.
    /// </summary>
    private static SceneObject Details() =>
        Kit.Frame(
                "details",
                Kit.Column(Kit.Text("lb_name", TextLook.Number).FontSize(36), Kit.Text("lb_description", TextLook.Strong)).Gap(0),
                Kit.Text("lb_lore"),
                Kit.Bar("expBar", tone: Tone.Amber, label: "lb_level").Stretch(),
                Kit.Grid(
                        "stats",
                        2,
                        Fact("lb_atk", "STAT_Atk", "sword"),
                        Fact("lb_def", "STAT_Def", "shield"),
                        Fact("lb_hp", "STAT_Hp", "heart"),
                        Fact("lb_petPower", "PET", "paw")
                    )
                    .Gap(6),
                Kit.Column(
                        "styles",
                        Kit.Row("styleTabs", Enum.GetValues<PlayStyle>().Select(StyleTab)),
                        Kit.Text("lb_styleName", TextLook.Heading),
                        Kit.Text("lb_styleDescription")
                    )
                    .Gap(6),
                Kit.Row(
                    "skillGrid",
                    Enumerable.Range(1, EquipmentUtils.MaxActiveSkillCount).Select(number => Kit.Skill($"skill{number}", 60))
                ),
                Progress()
            )
            .Width(410);

    /// <summary>
    /// Nested inside the details, yet shown, hidden and filled by the popup, which holds the view
    /// directly. Six facts in two columns make three rows.
    /// </summary>
    private static SceneObject Progress() =>
        Kit.Grid(
                "progressView",
                2,
                Fact("lb_blood", "BLOOD", "ruby-dust"),
                Fact("lb_soul", "SOUL", "sapphire"),
                Fact("lb_kills", "KILL_COUNT", "swords"),
                Fact("lb_deaths", "DEATH_COUNT", "skull"),
                Fact("lb_playTime", "PLAY_TIME", "clock"),
                Fact("lb_progress", "PROGRESS_CHALLENGE", "map")
            )
            .Gap(6)
            .With(new CharacterProgressView());

    /// <summary>
    /// The label argument becomes the object name of the value text, so it must match a field of
    /// the view that fills it. The caption is a text key, and the value stays blank until then.
    /// Icon and caption names repeat in each fact because only the value is looked up.
    /// </summary>
    private static SceneObject Fact(string label, string caption, string icon) =>
        Kit.Strip(
                "fact",
                Kit.Icon("sp_fact", icon, 30),
                Kit.Column(
                        Kit.Text("lb_caption", caption, TextLook.Small, 122, pivot: Pivot.Left),
                        Kit.Text(label, "", TextLook.Value, 122, pivot: Pivot.Left)
                    )
                    .Gap(0)
            )
            .Gap(8)
            .Padding(8, 3);
}
