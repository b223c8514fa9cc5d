namespace Halvex.EntitySystem.Networking;

/// <summary>A remote user with whom entities are shared.</summary>
public class UserHandler(string userId, ValuePredictModes predictMode)
{
    public string UserId { get; } = userId;
    public ValuePredictModes PredictMode { get; } = predictMode;

    public override string ToString() => $"Handler:{UserId} PredictMode:{PredictMode}";
}
