namespace Tavrik;

/// <summary>Shows how to drag something from one position to another. The finger repeats this until it is removed.</summary>
public sealed class TutorialDragBehaviour : Component
{
    Vector3 _from, _to;
    float _clickDuration, _moveDuration;

    public void Show(Vector3 posFrom, Vector3 posTo, float clickDuration, float moveDuration)
    {
        (_from, _to, _clickDuration, _moveDuration) = (posFrom, posTo, clickDuration, moveDuration);
        Drag();
    }

    void Drag()
    {
        this.StopMotions(MotionKinds.All);
        Object.WorldPosition = _from;
        Press.Down(this, _clickDuration);
        this.WorldMoveTo(_to, _moveDuration, Ease.InOutQuad).Delay(_clickDuration).Then(() =>
        {
            Press.Up(this, _clickDuration);
            this.FadeTo(0, _moveDuration, Ease.Linear).Delay(_clickDuration).Then(() =>
            {
                Object.WorldPosition = _from;
                this.FadeTo(1, _moveDuration, Ease.Linear).Then(Drag);
            });
        });
    }
}

/// <summary>Shows how to tap several positions in turn. The finger repeats this until it is removed.</summary>
public sealed class TutorialMultipleClickBehaviour : Component
{
    Vector3[] _positions = [];
    float _clickDuration, _moveDuration;
    int _index;

    public void Show(IEnumerable<Vector3> positions, float clickDuration, float moveDuration)
    {
        (_positions, _clickDuration, _moveDuration, _index) = ([.. positions], clickDuration, moveDuration, 0);
        if (_positions.Length > 0) Tap();
    }

    /// <summary>Goes on to the next position. The first one follows the last.</summary>
    public void NextIndex() => _index = _index + 1 < _positions.Length ? _index + 1 : 0;

    void Tap()
    {
        this.StopMotions();
        Object.WorldPosition = _positions[_index];
        Press.Down(this, _clickDuration / 2);
        this.After(_clickDuration / 2, () => Press.Up(this, _clickDuration / 2));
        NextIndex();
        this.WorldMoveTo(_positions[_index], _moveDuration, Ease.InOutQuad).Delay(_clickDuration).Then(Tap);
    }
}

static class Press
{
    const float Pressed = 0.8f;

    public static void Down(Component finger, float seconds) => finger.ScaleTo(Pressed, seconds);
    public static void Up(Component finger, float seconds) => finger.ScaleTo(1, seconds, Ease.OutBack);
}
