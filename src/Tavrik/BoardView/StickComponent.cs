/*
 * Declares the members through which other code reaches the stick's view. The settable properties
 * are plain storage, some with defaults, and no code here reacts when they change. The methods and
 * the get-only properties throw NotImplementedException as soon as they are used, so a caller gets
 * neither a result nor a partial effect from them.
 */
namespace Tavrik.Game;

/// <summary>The stick as it is seen, and the player's hand on it and on the board.</summary>
public sealed partial class StickComponent : Component
{
    /// <summary>
    /// Starts as null in spite of its type, so it has to be assigned before anything reads it.
    /// </summary>
    public BoardComponent Board { get; set; } = null!;
    public QuorlStick StickMain => throw new NotImplementedException();
    public int LastU => throw new NotImplementedException();
    public int LastV => throw new NotImplementedException();
    public int GetStickU => throw new NotImplementedException();
    public int GetStickV => throw new NotImplementedException();
    public float GetStickInitialY => throw new NotImplementedException();
    public float GetStickInvisibleY => throw new NotImplementedException();
    /// <summary>
    /// Null as long as no piece has been set.
    /// </summary>
    public QuorlPiece? FocusPiece { get; set; }
    public float PierceScale { get; set; } = 1.5f;
    public float PierceScaleDuration { get; set; } = 0.3f;
    /// <summary>
    /// Null by default, so whoever invokes it has to check first. Each setting here is independent:
    /// assigning an effect leaves PierceEffectDuration at 0.3.
    /// </summary>
    public Func<SceneObject>? PierceEffect { get; set; }
    public float PierceEffectDuration { get; set; } = 0.3f;
    public void SetLastUV(int u, int v) => throw new NotImplementedException();
    public void HideFocus() => throw new NotImplementedException();
    public void SetInitialPosition() => throw new NotImplementedException();
    public void SetInvisiblePosition() => throw new NotImplementedException();
    public void ShakeEffect() => throw new NotImplementedException();
    public void StartMatchPopParticleEffect() => throw new NotImplementedException();
    public void UpdateLocalPosition(float x, float y) => throw new NotImplementedException();
    public void UpdatePiecesPosition(bool tween) => throw new NotImplementedException();
    public void SetupStickPiece(QuorlPiece piece) => throw new NotImplementedException();
    public void UnsetStickPiece(QuorlPiece piece) => throw new NotImplementedException();
    public void SetupStick(StickInfo? info, bool animate, Action? outAction, Action? inAction) => throw new NotImplementedException();
    public void DisableStick(bool animate, Action? done) => throw new NotImplementedException();
    public void StickPopBackEffect(PieceMatch match) => throw new NotImplementedException();
}
