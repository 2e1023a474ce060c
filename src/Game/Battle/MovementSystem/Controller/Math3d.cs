/*
 * Projects points and vectors onto a plane by subtracting their part along its normal.
 */
namespace Vitrail.Battle;

public static class Math3d
{
    /// <summary>
    /// The normal need not have length 1; it is normalized here.
    /// </summary>
    public static Vector3 ProjectPointOnPlane(Vector3 planeNormal, Vector3 planePoint, Vector3 point) =>
        planePoint + ProjectVectorOnPlane(planeNormal.Normalized, point - planePoint);

    /// <param name="planeNormal">Of length 1.</param>
    public static Vector3 ProjectVectorOnPlane(Vector3 planeNormal, Vector3 vector) =>
        vector - planeNormal * Vector3.Dot(planeNormal, vector);
}
