/*
 * Shows one monsters' portrait with its name below. Build lays out the children once, and Show
 * fills them for a given monster, so the same view can be reused for another.
 */
namespace Vitrail.Modes;

/// <summary>A monster's picture, in a frame whose colour tells its type.</summary>
public sealed class BloodTowerEnemyView : Component
{
    /// <summary>For plain monsters, tough ones and guards.</summary>
    private static readonly Color[] GlassByType = [.. new[] { "8f7fc0", "d89a5a", "e0566a" }.Select(Color.Parse)];

    [Child]
    private readonly Shape frame;

    [Child]
    private readonly TextureWidget picture;

    [Child]
    private readonly Label lbEnemy;

    /// <summary>For templates.</summary>
    public static SceneObject Build(int size)
    {
        var picture = new TextureWidget();
        // Four fifths of the frame in whole numbers, so a size of 96 gives 76 and leaves a rim
        // visible.
        picture.SetSize(size * 4 / 5, size * 4 / 5);
        return Kit.Column(
                "enemy",
                Kit.Medal("frame", size).With(new SceneObject("picture", picture)),
                Kit.Text("lbEnemy", "", TextLook.Value, size)
            )
            .Gap(4)
            .With(new BloodTowerEnemyView());
    }

    public void Show(string monsterId, int type)
    {
        // Types count from 1 and the colours from 0. Types out of range take the nearest colour: 0
        // the first, 7 the last.
        frame.Form = new FrameForm(GlassByType[Math.Clamp(type, 1, GlassByType.Length) - 1], Corner: 30);
        picture.Show($"Boss/{monsterId}");
        lbEnemy.Text = LocalizationText.GetString($"CHARACTER_{monsterId}_NAME");
    }
}
