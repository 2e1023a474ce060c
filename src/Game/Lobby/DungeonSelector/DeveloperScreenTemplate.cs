/*
 * Builds the page for each developer scene from the last part of its template path. Selector pages
 * combine a view, one or two hero editors and the scene's own choices; the simple selector has
 * plain number inputs instead. Both go through Page, which adds the Enter button, sets the title
 * and attaches the view. Input names must match the child fields of the view that reads them.
 */
namespace Vitrail.Lobby;

/// <summary>The screens of the developer scenes. They are in English only.</summary>
[Template(Folder + PromiseSceneManager.HUB)]
[Template(Folder + PromiseSceneManager.DUNGEON_SELECTOR)]
[Template(Folder + PromiseSceneManager.PVP_CHARACTER_SELECTION)]
[Template(Folder + PromiseSceneManager.BOSS_MODE_SELECTION)]
[Template(Folder + PromiseSceneManager.BLOOD_TOWER_SELECTION)]
[Template(Folder + DeveloperScenes.SimpleSelector)]
internal sealed class DeveloperScreenTemplate : ITemplate
{
    public const string Folder = "UIPrefabs/DungeonSelector/";

    private const int HubButtonWidth = 320;

    /// <summary>
    /// Cuts off the folder and switches on the rest, so a path ending in HUB's value builds the
    /// hub. A name without a case of its own gets the simple selector, and a path shorter than the
    /// folder throws.
    /// </summary>
    public SceneObject Build(string path) =>
        path[Folder.Length..] switch
        {
            PromiseSceneManager.HUB => Hub(),
            PromiseSceneManager.DUNGEON_SELECTOR => Selector(
                new DungeonSelectorView(),
                "Dungeon",
                heroCount: 1,
                [.. Place(), Difficulties()]
            ),
            PromiseSceneManager.PVP_CHARACTER_SELECTION => Selector(new PvpCharacterSelectionView(), "Duel", heroCount: 2),
            PromiseSceneManager.BOSS_MODE_SELECTION => Selector(
                new BossModeSelectionView(),
                "Boss trial",
                heroCount: 1,
                Number("bossIdInput", "Boss", width: 110),
                Number("levelInput", "Level"),
                Kit.DropDown("inputTrait", 130),
                Kit.DropDown("buffInputList", 150)
            ),
            PromiseSceneManager.BLOOD_TOWER_SELECTION => Selector(
                new BloodTowerSelectionView(),
                "Tower",
                heroCount: 1,
                Number("floorInput", "Floor"),
                Number("roomInput", "Room")
            ),
            _ => SimpleSelector(),
        };

    public static SceneObject Caption(string text, TextLook look = TextLook.Body) => Say(Kit.Text("label", look), text);

    /// <summary>Gives a piece a text that is not a key.</summary>
    public static SceneObject Say(SceneObject piece, string text)
    {
        // Writes to the first label found, even an inactive one. A piece without a label throws
        // here.
        piece.GetInChildren<Label>(includeInactive: true)!.Text = text;
        return piece;
    }

    /// <summary>
    /// Takes digits only, six at most, so the largest typed number is 999999. That fits an int,
    /// which leaves an empty field as the typed input that counts as no number.
    /// </summary>
    public static SceneObject Number(string name, string caption, int width = 84)
    {
        var input = Kit.TextInput(name, width: width, limit: 6);
        input.Get<TextInput>()!.Allowed = TextInputFilter.Digits;
        return Kit.Row(Caption(caption), input).Gap(6);
    }

    /// <summary>
    /// Each call creates new inputs, so the two dungeon screens do not share objects.
    /// </summary>
    private static SceneObject[] Place() => [Number("input_map", "Map"), Number("input_node", "Node")];

    private static SceneObject Difficulties() => Kit.DropDown("input_difficulty", 160);

    /// <summary>
    /// The Enter key works as well as a click; the hub gives the same key to its dungeon link.
    /// </summary>
    private static SceneObject EnterButton() => Say(Kit.Button("btn_enter", "", height: 44), "Enter").Keys(Key.Enter);

    private static SceneObject Hub() =>
        Kit.Page(
                "Hub",
                Kit.Column(
                    Caption("Developer scenes", TextLook.Title),
                    Link("dungeon", "Dungeon", Tone.Green).Keys(Key.Enter),
                    Link("pvp", "Duel"),
                    Link("boss", "Boss trial"),
                    Link("bloodTower", "Tower"),
                    Link("splash", "Title", Tone.Violet)
                )
            )
            .With(new HubSceneLogic());

    private static SceneObject Link(string name, string text, Tone tone = Tone.Blue) =>
        Say(Kit.Button(name, "", tone, HubButtonWidth), text);

    /// <summary>
    /// Each hero gets an editor of its own, in order: two for a duel, one elsewhere.
    /// </summary>
    private static SceneObject Selector(DungeonSelectorView view, string title, int heroCount, params SceneObject[] choices) =>
        Page(
            view,
            title,
            Kit.Row("characterContainer", Enumerable.Range(0, heroCount).Select(_ => DeveloperCharacterViewTemplate.Build())),
            choices
        );

    private static SceneObject SimpleSelector() =>
        Page(
            new DungeonSelector(),
            "Dungeon",
            Kit.Column(
                Kit.Row(Place()),
                Kit.Row(Number("charGroupText", "Hero"), Number("charSubText", "Variant"), Number("charLevelText", "Level"))
            )
        );

    /// <summary>
    /// Choices may be empty, as for the simple selector; the Enter button is then the only one in
    /// that list.
    /// </summary>
    private static SceneObject Page(View view, string title, SceneObject body, params SceneObject[] choices)
    {
        var page = Kit.Page(view.GetType().Name, "", body, [.. choices, EnterButton()]);
        // The page is built with an empty title and the label is filled afterwards, because these
        // titles are plain text and not keys. First throws if the page has no lb_title.
        page.GetAllInChildren<Label>(includeInactive: true).First(label => label.Owner.Name == "lb_title").Text = title;
        // Attached last, when the objects that the view's child fields refer to are in place.
        return page.With(view);
    }
}
