namespace Vitrail.Battle;

/// <summary>Writes a control's key on the label of its object, or its gamepad button after a gamepad was last used.</summary>
public sealed class KeyHint(string control) : Component
{
    private bool shownForPad;

    protected override void OnActivated() => Show();

    protected override void OnFrame()
    {
        if (shownForPad != Input.UsesPad)
            Show();
    }

    private void Show()
    {
        shownForPad = Input.UsesPad;
        Get<Label>()!.Text = Controls.LabelOf(control);
    }
}
