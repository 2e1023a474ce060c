/*
 * Stacks a costume's icon, its buy button and the owned mark. CostumeProductItemView shows at most
 * one of the last two, and neither for a costume that is not owned and not for sale.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.COSTUME_PRODUCT_VIEW)]
internal sealed class CostumeProductItemTemplate : ITemplate
{
    private const int Width = 150;

    public SceneObject Build(string path) =>
        Kit.Column(
                "CostumeProductItemView",
                Kit.Cell("icon", 140),
                Kit.OfferButton("btnBuy", Tone.Blue).Width(Width),
                Kit.Row("wgSoldOut", Kit.Icon("sp_check", "check", 26), Kit.Text("lb_owned", "COSTUME_OWNED", TextLook.Strong))
                    .Gap(6)
                    .Height(56)
            )
            .Gap(8)
            .Width(Width)
            .With(new CostumeProductItemView());
}
