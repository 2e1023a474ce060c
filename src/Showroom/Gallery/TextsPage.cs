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

    public string Name => "Texts";

    public SceneObject Build()
    {
        var page = Kit.Group("texts", 1280, 720).With(Kit.Backdrop(), Kit.Frame("frame").Size(1200, 640));
        for (var i = 0; i < Languages.Length; i++)
            page.With(Kit.Text($"language_{i}", Languages[i], TextLook.Body, 330, 52, Pivot.TopLeft).At(-580, 300 - i * 66));

        var looks = Enum.GetValues<TextLook>();
        for (var i = 0; i < looks.Length; i++)
            page.With(
                Kit.Text(
                        $"look_{i}",
                        looks[i] == TextLook.Number ? "1284" : $"{looks[i]}: Power 1 284",
                        looks[i],
                        300,
                        looks[i] == TextLook.Number ? 60 : 0,
                        Pivot.Left
                    )
                    .At(-220, 285 - i * 38)
            );

        var marks = Kit.Text(
                "marks",
                "Deals [b]120 %[/b] damage, [7fe39a]heals [b]5[/b] %[-] and [ffb95e]burns [ff6a5e]everything[-] near[-]. [x] is no mark.",
                TextLook.Body,
                300,
                70,
                Pivot.TopLeft
            )
            .At(-220, -110);
        var justified = Kit.Text(
                "justified",
                "Justified lines end where the others end, and only the last one of a paragraph may be shorter.",
                TextLook.Small,
                220,
                80,
                Pivot.TopLeft
            )
            .At(-220, -190);
        justified.Get<Label>()!.Alignment = TextAlignment.Justified;
        var shrunk = Kit.Text(
                "shrunk",
                "A long text in a small place gets smaller until all of it can be read, in any language",
                TextLook.Strong,
                180,
                60
            )
            .At(-120, -280);
        page.With(marks, justified, shrunk);

        var golden = Kit.Text("golden", "27 COMBO", TextLook.Number, 300, 60).At(330, 270);
        var label = golden.Get<Label>()!;
        (label.GradientTop, label.GradientBottom, label.Shadow) = (Color.White, Color.Parse("ff9a4e"), new(2, -4));
        page.With(golden);

        var sizes = new[] { 10, 12, 14, 17, 21, 27, 36, 50 };
        var y = 220f;
        foreach (var size in sizes)
        {
            var sized = Kit.Text($"size_{size}", $"{size}  Vitrail", TextLook.Strong, 300, size * 5 / 4, Pivot.Left)
                .At(200, y -= size * 0.7f + 4);
            sized.Get<Label>()!.FontSize = size;
            page.With(sized);
            y -= size * 0.6f;
        }
        var turned = Kit.Text("turned", "Turned text", TextLook.Heading, 200).At(500, 60);
        turned.Transform.LocalEuler = new(0, 0, 24);
        return page.With(turned);
    }
}
