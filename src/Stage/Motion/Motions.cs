namespace Stage;

/// <summary>All running motions.</summary>
sealed class Motions(Theatre theatre)
{
    readonly List<Motion> _running = [];
    readonly List<Motion> _finished = [];
    long _lastId;
    bool _hasEnded;

    public void Add(Motion motion)
    {
        motion.Id = ++_lastId;
        motion.CreatedAt = theatre.StepCount;
        motion.Owner.MotionCount++;
        _running.Add(motion);
    }

    /// <summary>Advances all motions by a step, and then completes the finished ones in the order in which they have ended.</summary>
    public void Step()
    {
        var step = theatre.StepCount;
        // Motions that are created in this step begin in the next one. They are at the end of the list.
        for (int i = 0, count = _running.Count; i < count; i++)
        {
            var motion = _running[i];
            if (!motion.IsRunning || motion.CreatedAt >= step) continue;
            // The motion was created for an object that was already destroyed. The caller is notified by OnStopped.
            if (motion.Owner.IsDestroyed)
            {
                motion.Stop();
                continue;
            }
            try
            {
                if (motion.Advance(step)) _finished.Add(motion);
            }
            catch (Exception e)
            {
                theatre.Report(e, motion.Owner);
                _finished.Add(motion);
            }
        }
        if (_finished.Count > 1) _finished.Sort(static (a, b) => a.Due != b.Due ? a.Due.CompareTo(b.Due) : a.Id.CompareTo(b.Id));
        foreach (var motion in _finished)
            motion.Finish();
        _finished.Clear();
        if (_hasEnded) _running.RemoveAll(static m => !m.IsRunning);
        _hasEnded = false;
    }

    public void Stop(SceneObject owner, MotionKinds kinds, bool complete)
    {
        if (owner.MotionCount == 0) return;
        for (int i = 0, count = _running.Count; i < count; i++)
            if (_running[i] is { IsRunning: true } motion && motion.Owner == owner && (motion.Kind & kinds) != 0)
                motion.Stop(complete);
    }

    public void StopAll(SceneObject owner) => Stop(owner, MotionKinds.All, complete: false);

    public void Ended(Motion motion)
    {
        motion.Owner.MotionCount--;
        _hasEnded = true;
    }
}
