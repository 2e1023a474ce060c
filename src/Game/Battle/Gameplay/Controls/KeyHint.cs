namespace Vitrail.Battle;

/// <summary>Writes a control's key on the label of its object, or its gamepad button after a gamepad was last used.</summary>
public sealed class KeyHint(string control) : Component
{
    private (bool, object) shownFor;

    protected override void OnActivated() => Show();

    protected override void OnFrame()
    {
        if (shownFor != Controls.LabelSource)
            Show();
    }

    private void Show()
    {
        shownFor = Controls.LabelSource;
        Get<Label>()!.Text = Controls.LabelOf(control);
    }
}
