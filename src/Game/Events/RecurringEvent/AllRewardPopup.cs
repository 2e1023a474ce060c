/*
 * Shows the rewards of one grant in a fixed set of cells and builds the scene that holds them. The
 * template makes MAX_ITEM_VIEW cells; OnShowPopup fills them in list order, so rewards beyond the
 * last cell are not shown. Each filled cell grows in a little later than the one before, while its
 * amount counts up.
 */
namespace Vitrail.Events;

/// <summary>Lists everything that one grant brought.</summary>
public sealed class AllRewardPopup : AbsPopup<RecurringEventAllRerwardParameter>
{
    internal const int MAX_ITEM_VIEW = 15;

    /// <summary>Seconds from one thing to the next.</summary>
    private const float Pace = 0.06f,
        GrowSeconds = 0.3f,
        CountSeconds = 0.5f;

    [Child]
    private readonly Button btnCancel;

    [Child("listItemView")]
    private readonly Grid table;

    [Child]
    private readonly List<ItemView> listItemView;

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btnCancel);
    }

    protected override void OnShowPopup(RecurringEventAllRerwardParameter parameter)
    {
        for (var i = 0; i < listItemView.Count; i++)
        {
            // Clears what an earlier, longer list may have left in the cell.
            listItemView[i].Hide();
            // The delay grows with the index: the fifteenth cell starts after 14 × 0.06 = 0.84
            // seconds and has its full size at 1.14.
            if (i < parameter.listReward.Count)
                Appear(listItemView[i], parameter.listReward[i], i * Pace);
        }
        table.Reposition();
        SoundManager.instance.PlaySfx(Sfx.CardShopRevealCard);
    }

    private void Appear(ItemView view, AbsRewardLogic reward, float delay)
    {
        view.Show(reward, MainCharacterData.CharacterId(), ConfigManager);
        view.CountUp(reward, CountSeconds, delay);
        // The growth needs a start at zero; a cell left at full size by an earlier showing would
        // otherwise have nothing to grow.
        view.Transform.LocalScale = Vector3.Zero;
        var growth = TweenScale.Begin(view.Owner, GrowSeconds, Vector3.One);
        (growth.Delay, growth.Easing) = (delay, Easing.EaseOutBack);
    }
}

[Template(AssetPaths.RECURRING_EVENT_SHOW_ALL_REWARD_POPUP)]
internal sealed class AllRewardPopupTemplate : ITemplate
{
    /// <summary>
    /// Room is 110, so five cells take 550 of the popup's width of 640, and fifteen cells make
    /// three lines.
    /// </summary>
    private const int PerLine = 5,
        CellSize = 96,
        Room = CellSize + 14;

    public SceneObject Build(string path)
    {
        var cells = Kit.Cells("listItemView", PerLine, Room, Room);
        cells.Get<Grid>()!.Pivot = Pivot.Center;
        for (var i = 0; i < AllRewardPopup.MAX_ITEM_VIEW; i++)
            cells.With(ItemViewTemplate.Make($"item_{i}", CellSize));
        var popup = Kit.Popup("AllRewardPopup", 640, 500, canClose: false)
            .With(new CustomSound())
            .With(new AllRewardPopup())
            .With(cells.At(0, 6), Kit.Button("btnCancel", "CONTINUE").At(0, -206).Localized("BTN_CONTINUE"));
        popup.FindChild("lb_title")!.Localized("OBTAINED");
        return popup;
    }
}
