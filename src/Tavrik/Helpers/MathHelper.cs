/*
 * Maps numbers and vectors linearly between ranges, and offsets or scales positions. The overloads
 * with an input range first turn the value into a rate, 0 at inBegin and 1 at inEnd, then map that
 * rate onto the output range. The Trim variants clamp the rate to 0 to 1, while the others
 * extrapolate beyond the output range.
 */
namespace Tavrik.Helpers;

/// <summary>Maps values from one range to another, and changes single coordinates of positions.</summary>
public static class MathHelper
{
    public static float Interpolate(float rate, float outBegin, float outEnd) => (outEnd - outBegin) * rate + outBegin;
    /// <summary>
    /// Clamping the rate, not the result, also works when outBegin exceeds outEnd.
    /// </summary>
    public static float InterpolateTrim(float rate, float outBegin, float outEnd) =>
        Interpolate(Math.Clamp(rate, 0, 1), outBegin, outEnd);

    /// <summary>
    /// Value 15 in 10 to 20 gives rate 0.5, so 100 to 300 yields 200. The two input bounds must
    /// differ, because their difference is the divisor.
    /// </summary>
    public static float Interpolate(float inBegin, float inEnd, float inValue, float outBegin, float outEnd) =>
        Interpolate((inValue - inBegin) / (inEnd - inBegin), outBegin, outEnd);
    public static float InterpolateTrim(float inBegin, float inEnd, float inValue, float outBegin, float outEnd) =>
        InterpolateTrim((inValue - inBegin) / (inEnd - inBegin), outBegin, outEnd);

    public static Vector3 Interpolate(float rate, Vector3 outBegin, Vector3 outEnd) => (outEnd - outBegin) * rate + outBegin;
    public static Vector3 InterpolateTrim(float rate, Vector3 outBegin, Vector3 outEnd) =>
        Interpolate(Math.Clamp(rate, 0, 1), outBegin, outEnd);

    /// <summary>
    /// Each coordinate has its own rate, so inBegin and inEnd must differ in x, y and z.
    /// </summary>
    public static Vector3 Interpolate(Vector3 inBegin, Vector3 inEnd, Vector3 inValue, Vector3 outBegin, Vector3 outEnd) =>
        (inValue - inBegin) / (inEnd - inBegin) * (outEnd - outBegin) + outBegin;
    public static Vector3 InterpolateTrim(Vector3 inBegin, Vector3 inEnd, Vector3 inValue, Vector3 outBegin, Vector3 outEnd) =>
        Vector3.Clamp((inValue - inBegin) / (inEnd - inBegin), Vector3.Zero, Vector3.One) * (outEnd - outBegin) + outBegin;

    public static Vector3 AddX(this Vector3 place, float x) => place.Add(x, 0);
    public static Vector3 AddY(this Vector3 place, float y) => place.Add(0, y);
    public static Vector3 AddZ(this Vector3 place, float z) => place.Add(0, 0, z);
    public static Vector3 Add(this Vector3 place, Vector3 by) => place + by;
    public static Vector3 Add(this Vector3 place, Vector2 by) => place.Add(by.X, by.Y);
    public static Vector3 Add(this Vector3 place, float x, float y, float z = 0) => place + new Vector3(x, y, z);
    public static Vector3 Multiply(this Vector3 place, float by) => place * by;
    public static Vector3 Multiply(this Vector3 place, Vector3 by) => place * by;
}
