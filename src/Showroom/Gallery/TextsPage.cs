/*
 * Sets text in three columns to check glyphs, styles and fitting by eye. The first holds the
 * language samples, the second a line for each TextLook followed by the marked, justified and
 * shrunk texts of Fitted, the third the golden number, a ladder of font sizes and the turned text.
 * The helpers build their objects anew and hold no state, so the page is pure layout.
 */
namespace Vitrail.Showroom;

/// <summary>Text in every script of the game, and every way to fit it.</summary>
internal sealed class TextsPage : IGalleryPage
{
    private static readonly string[] Languages =
    [
        "English: The light runs out into the streets, hardens, and gets up.",
        "Tiếng Việt: Ánh sáng tràn ra phố, đông cứng lại và đứng dậy.",
        "Русский: Свет вытекает на улицы, застывает и поднимается.",
        "Deutsch: Größe, Rüstung, Überfall – „Scherben“ für alle.",
        "Türkçe, Français, Español, Português: ığşç éàèùœ ñ¿¡ ãõ",
        "ไทย: แสง\u200bไหล\u200bออก\u200bสู่\u200bถนน \u200bแข็ง\u200bตัว\u200bแล้ว\u200bลุก\u200bขึ้น\u200bยืน",
        "한국어: 빛이 거리로 흘러나와 굳어지더니 일어섰다.",
        "日本語：光は通りへ流れ出し、固まって、立ち上がった。「さあ、行こう！」",
        "简体中文：光流到街上，凝固之后站了起来。“我们走吧！”",
    ];

    /// <summary>
    /// Sizes go into the object names as well, as in size_10, so keep them distinct.
    /// </summary>
    private static readonly int[] Sizes = [10, 12, 14, 17, 21, 27, 36, 50];

    public string Name => "Texts";

    public SceneObject Build() =>
        Kit.Column(
            "texts",
            Kit.Backdrop(),
            Kit.Frame(
                    "frame",
                    Kit.Row(
                            Kit.Column(Languages.Select((text, i) => Kit.Text($"language_{i}", text))).Gap(24).Grow(),
                            Kit.Column(Enum.GetValues<TextLook>().Select(look => Kit.Text($"look_{look}", $"{look} 1 284", look)))
                                .Gap(4)
                                .With(Fitted())
                                .Grow(),
                            Kit.Column(Golden())
                                .With(Sizes.Select(size => Kit.Text($"size_{size}", $"{size}  Vitrail", TextLook.Strong).FontSize(size)))
                                .With(Turned())
                                .Grow()
                        )
                        .Gap(40)
                )
                .Width(1200)
        );

    private static SceneObject[] Fitted()
    {
        var justified = Kit.Text(
            "justified",
            "Justified lines end where the others end, and only the last one of a paragraph may be shorter.",
            TextLook.Small
        );
        justified.Get<Label>()!.Alignment = TextAlignment.Justified;
        // Colour marks nest: the [-] right after "everything" ends only the inner colour, so
        // "near" is back in ffb95e, and the next [-] ends that one. The narrow sizes force the
        // justified text to wrap at 220 and the long one to shrink into 180 by 60.
        return
        [
            Kit.Text(
                "marks",
                "Deals [b]120 %[/b] damage, [7fe39a]heals [b]5[/b] %[-] and [ffb95e]burns [ff6a5e]everything[-] near[-]. [x] is no mark."
            ),
            justified.Width(220),
            Kit.Text("shrunk", "A long text in a small place gets smaller until all of it can be read, in any language", TextLook.Strong)
                .Size(180, 60),
        ];
    }

    private static SceneObject Golden()
    {
        var golden = Kit.Text("golden", "27 COMBO", TextLook.Number);
        var label = golden.Get<Label>()!;
        (label.GradientTop, label.GradientBottom, label.Shadow) = (Color.White, Color.Parse("ff9a4e"), new(2, -4));
        return golden;
    }

    private static SceneObject Turned()
    {
        var turned = Kit.Text("turned", "Turned text", TextLook.Heading).Size(120, 70);
        // Turns the text 24 degrees about the z axis, so in the plane of the screen.
        turned.Transform.LocalEuler = new(0, 0, 24);
        return turned;
    }
}
