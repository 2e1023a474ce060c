/*
 * Builds a quest screen of three parts: side tabs, a list of 30 quests under a countdown, and a
 * list of cards that begins with a sideways shelf of chests. The rows, the chests and the
 * countdown are laid out first and filled afterwards by small components such as GalleryQuest,
 * which write to the Kit component on their own object when they are created.
 */
namespace Vitrail.Showroom;

/// <summary>Lists that scroll, one inside the other, and rows of unequal size.</summary>
internal sealed class ListsPage : IGalleryPage
{
    public string Name => "Lists";

    public SceneObject Build() =>
        Kit.Page(
            "lists",
            "Quests",
            Kit.Row(
                Kit.SideTabs(
                    "tabs",
                    Kit.SideTab("tab_daily", "Daily", "calendar"),
                    Kit.SideTab("tab_trophies", "Achievements", "trophy").With(Kit.RedDot(isShown: true)),
                    Kit.SideTab("tab_events", "Events", "gift")
                ),
                Kit.Frame(
                        "left",
                        Kit.Row(
                            Kit.Countdown("reset", "ARENA_TIME_LEFT").With(new GalleryCountdown()),
                            Kit.Spacer(),
                            Kit.Button("btn_all", "CLAIM_ALL", height: 44)
                        ),
                        Kit.List("quests", Kit.Column(Enumerable.Range(0, 30).Select(Quest)).Gap(6))
                    )
                    .Grow(),
                Kit.Frame("right", Kit.List("parts", Kit.Column(Shelf()).With(Enumerable.Range(1, 8).Select(Card)))).Width(340)
            )
        );

    private static SceneObject Quest(int index) =>
        Kit.ProgressRow($"row_{index}", Kit.Icon("reward", "sapphire")).With(new GalleryQuest { Index = index });

    private static SceneObject Shelf() => Kit.List("sideways", Kit.Row(Enumerable.Range(0, 12).Select(Chest)), ScrollAxis.Horizontal);

    /// <summary>
    /// Rarity runs from 1 to 6 and begins again: chest 5 has 6, chest 6 has 1.
    /// </summary>
    private static SceneObject Chest(int index) =>
        Kit.Cell($"cell_{index}")
            .With(
                new GalleryItem
                {
                    Icon = "chest",
                    Rarity = 1 + index % 6,
                    Level = index,
                }
            );

    private static SceneObject Card(int number) =>
        Kit.Glass($"glass_{number}", Kit.Text("lb", $"Card {number}", TextLook.Heading)).Height(110);
}

internal sealed class GalleryQuest : Component
{
    public int Index { get; init; }

    /// <summary>
    /// Quest 3, at index 2, starts as claimed; a press on Claim shows the row again as claimed and
    /// stores nothing.
    /// </summary>
    protected override void OnCreated()
    {
        Show(isClaimed: Index == 2);
        Get<ProgressRow>()!.Claim.Clicked += () => Show(isClaimed: true);
    }

    /// <summary>
    /// Even indices show 10 of 10, odd ones 10 - 1 * 4 = 6 of 10.
    /// </summary>
    private void Show(bool isClaimed) => Get<ProgressRow>()!.Show($"Quest {Index + 1}", 10 - Index % 2 * 4, 10, isClaimed);
}

internal sealed class GalleryCountdown : Component
{
    /// <summary>
    /// 18 000 seconds, which is five hours.
    /// </summary>
    protected override void OnCreated() => Get<Countdown>()!.Start(5 * 60 * 60);
}
