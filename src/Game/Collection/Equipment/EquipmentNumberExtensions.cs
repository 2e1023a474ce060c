/*
 * Turns plain numbers into a Grade or an EquipmentCollectId, without a range check.
 */
namespace Vitrail.Collection;

public static class EquipmentNumberExtensions
{
    public static Grade ToGrade(this int number) => (Grade)number;

    public static EquipmentCollectId ToEquipmentCollectId(this int number) => new(number);
}
