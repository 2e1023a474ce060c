/*
 * Pairs a titled tick box with one enum value and leaves the wording of the title to a subclass
 * for each enum. Init supplies the value; a click runs Toggle, which calls the callback for the
 * coming state and then flips the tick.
 */
namespace Vitrail.Collection;

/// <summary>A tick box of the sell-all screen that stands for one value.</summary>
public abstract class SelectAllEquipmentBox<T> : Component
    where T : struct, Enum
{
    [Child]
    private readonly Label lb_title;

    [Child]
    private readonly SceneObject sp_tick;

    [Child]
    private readonly SceneObject btn_hitBox;

    public T Value { get; private set; }
    public bool isTick { get; private set; }
    public Action<T>? onTickBox { get; set; }
    public Action<T>? onUnTickBox { get; set; }

    public void Init(T value)
    {
        Value = value;
        // Needs the label child, so Init can only run once the children are bound.
        lb_title.Text = GetTitle(value);
    }

    /// <summary>Does what a click does.</summary>
    public void Toggle()
    {
        (isTick ? onUnTickBox : onTickBox)?.Invoke(Value);
        // Flips after the callback, so a handler that reads isTick still sees the old state, and
        // one that throws leaves the tick unchanged.
        sp_tick.Active = isTick = !isTick;
    }

    /// <summary>Removes the tick without a callback.</summary>
    public void Clear() => sp_tick.Active = isTick = false;

    protected abstract string GetTitle(T value);

    protected override void OnCreated()
    {
        HoldAndClickDetector.Get(btn_hitBox).Clicked += Toggle;
        // Makes the icon agree with isTick, whatever the template left visible.
        Clear();
    }
}

public sealed class SelectAllEquipmentCategoryBox : SelectAllEquipmentBox<EquipmentCombinedType>
{
    protected override string GetTitle(EquipmentCombinedType value) => EquipmentUtils.ShowLbCombinedType(value);
}

public sealed class SelectAllEquipmentRarityBox : SelectAllEquipmentBox<Rarity>
{
    protected override string GetTitle(Rarity value) => EquipmentUtils.ShowLbRarity(value);
}
