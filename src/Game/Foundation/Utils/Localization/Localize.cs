namespace Vitrail.Foundation;

/// <summary>Keeps a label in the player's language: its own, or the one below that is called "label".</summary>
public sealed class Localize(string term) : Component
{
    protected override void OnActivated()
    {
        var label = Get<Label>() ?? Owner.FindChild("label")?.Get<Label>();
        if (label != null)
            label.Text = LocalizationText.GetString(term);
    }
}

public static class LocalizeExtension
{
    /// <summary>For templates: shows the text of a term.</summary>
    public static SceneObject Localized(this SceneObject piece, string term) => piece.With(new Localize(term));
}
