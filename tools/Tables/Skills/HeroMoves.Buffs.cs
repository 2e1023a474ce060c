namespace Vitrail.Tables;

public abstract partial class HeroMoves
{
    private void DeclareBuffs()
    {
        foreach (var (type, amounts) in BuffTables.Amounts)
            foreach (var (index, amount) in amounts.Index())
                Passive((int)type + 1, index + 1, SkillCategory.Buff).Power(amount).Placeholder();
    }
}
