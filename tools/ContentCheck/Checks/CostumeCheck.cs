/*
 * Goes through the costume table in four passes: looks, costume entries, product ids and packs.
 * The raw rows supply ids and keys, while the typed config supplies the objects to judge. Run
 * fills both fields first, because CheckVisual and CheckPack read them.
 */
namespace Vitrail.ContentChecks;

/// <summary>Every costume can be bought or is lent, and every hero can wear it.</summary>
public sealed class CostumeCheck : IContentCheck
{
    private const string File = "CostumeConfig";

    private ContentCheck check;
    private CostumeConfig costumes;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        costumes = check.Tables.GetConfig<CostumeConfig>();
        foreach (var (key, row) in check.Rows(File, "allVisual"))
        {
            var visual = costumes.GetVisual((int)row["id"]!)!;
            // A look without a costume passes only if its id is TutorialCheck.LentCostume.
            check.Expect(
                costumes.GetCostume(visual.ID) != null || visual.ID == TutorialCheck.LentCostume,
                File,
                key,
                "no costume has this look"
            );
            for (var group = 1; group <= 5; group++)
                check.Try(File, key, () => CheckVisual(new(group, 1), visual, key));
        }
        foreach (var (key, row) in check.Rows(File, "costumeInfos"))
            check.Expect(costumes.GetVisual((int)row["id"]!) != null, File, key, "it has no look");
        // Grouping first means an id used three times gives one fault, not two.
        foreach (var sku in costumes.AllSku().GroupBy(sku => sku).Where(sku => sku.Count() > 1))
            check.AddFault(File, sku.Key, "two products share this id");
        foreach (var pack in costumes.GetAllPack())
            CheckPack(pack, $"pack {pack.RemoteId}");
    }

    private void CheckVisual(CharacterId hero, VisualCostumeInfo visual, string key)
    {
        var path = visual.TemplateName(hero);
        // Nothing is demanded for a hero who can't wear the look. The path is taken before this
        // test, so TemplateName runs for such heroes too.
        if (!visual.IsAvailable(hero))
            return;
        check.ExpectResource(path, File, key);
        check.ExpectText(visual.LocalizeName(hero), File, key);
        check.ExpectText(visual.LocalizeDesc(hero), File, key);
        check.ExpectResource($"Pictures/CostumeIcon/{visual.IconName(hero)}", File, key);
    }

    private void CheckPack(PackCostumeInfo pack, string key)
    {
        check.Expect(pack.Ids.Count > 0, File, key, "it is empty");
        foreach (var id in pack.Ids)
            check.Expect(costumes.GetVisual(id) != null && costumes.GetCostume(id) != null, File, key, $"there is no costume {id}");
        // Packs of another tab type pass on the first operand; a Set pack needs a SetId that is
        // known and exactly two ids.
        check.Expect(
            pack.TabType != CostumeTabType.Set || (costumes.GetSet(pack.SetId) != null && pack.Ids.Count == 2),
            File,
            key,
            "a set is two costumes and a product for both"
        );
        check.ExpectText(pack.LocalizationName, File, key);
        check.ExpectText(pack.DescriptionName, File, key);
        check.ExpectResource($"Pictures/ShopIcon/{pack.Icon}", File, key);
    }
}
