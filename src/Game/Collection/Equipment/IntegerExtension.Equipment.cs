/*
 * Converts integers to collection types; ToGrade accepts numbers that Grade does not define.
 */
namespace Vitrail.Foundation;

public static partial class IntegerExtension
{
    public static Grade ToGrade(this int number) => (Grade)number;

    public static EquipmentCollectId ToEquipmentCollectId(this int number) => new(number);
}
