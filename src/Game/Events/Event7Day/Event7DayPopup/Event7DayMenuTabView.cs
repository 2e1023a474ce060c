/*
 * Keeps the selected tab and the visible page in step: a click on either tab and the opening of
 * the popup all go through ShowPage, which activates one container and deactivates the other.
 */
namespace Vitrail.Events;

/// <summary>Switches between a day's quests and its deals.</summary>
public sealed class Event7DayMenuTabView : Component
{
    [Child]
    private readonly Toggle tabQuest;

    [Child]
    private readonly Toggle tabDeal;

    [Child]
    private readonly SceneObject questContainer;

    [Child]
    private readonly SceneObject dealContainer;

    public void ShowPage(bool isDeals)
    {
        (isDeals ? tabDeal : tabQuest).Value = true;
        (questContainer.Active, dealContainer.Active) = (!isDeals, isDeals);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        tabQuest.Get<Button>()!.Clicked += () => ShowPage(isDeals: false);
        tabDeal.Get<Button>()!.Clicked += () => ShowPage(isDeals: true);
    }
}
