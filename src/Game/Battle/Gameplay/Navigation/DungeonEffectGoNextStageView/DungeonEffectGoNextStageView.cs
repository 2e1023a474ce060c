namespace Vitrail.Battle;

/// <summary>The arrows that point to the next stage.</summary>
public sealed class DungeonEffectGoNextStageView : View
{
    [Inject]
    private DungeonId DungeonId { get; set; }

    /// <summary>Does nothing in the tower, whose rooms have no way on.</summary>
    public void Show()
    {
        if (DungeonId.IsBloodTowerMode())
            return;

        Owner.Active = true;
        SoundManager.instance.PlaySfx(Sfx.ComboArrowGo);
    }

    public void Hide() => Owner.Active = false;

    public void SetActive(bool isActive)
    {
        if (isActive)
            Show();
        else
            Hide();
    }
}
