namespace Stage;

/// <summary>All motions under way.</summary>
sealed class Motions(Theatre theatre)
{
    readonly List<Motion> running = [];
    readonly List<Motion> finished = [];
    long lastId;
    bool hasEnded;

    public int Count => running.Count(m => m.IsRunning);

    public void Add(Motion motion)
    {
        motion.Id = ++lastId;
        motion.CreatedAt = theatre.StepCount;
        motion.Owner.MotionCount++;
        running.Add(motion);
    }

    /// <summary>Moves all on by a step, then runs the completions in the order in which they were due.</summary>
    public void Step()
    {
        var step = theatre.StepCount;
        // What starts in this step moves in the next one; it stands at the end of the list.
        for (int i = 0, count = running.Count; i < count; i++)
        {
            var motion = running[i];
            if (!motion.IsRunning || motion.CreatedAt >= step)
                continue;
            // It was started on something already gone, and whoever did so wants to know.
            if (motion.Owner.IsDestroyed)
            {
                motion.Stop();
                continue;
            }
            try
            {
                if (motion.Advance(step))
                    finished.Add(motion);
            }
            catch (Exception e)
            {
                theatre.Report(e, motion.Owner);
                finished.Add(motion);
            }
        }
        if (finished.Count > 1)
            finished.Sort(static (a, b) => a.Due != b.Due ? a.Due.CompareTo(b.Due) : a.Id.CompareTo(b.Id));
        foreach (var motion in finished)
            motion.Finish();
        finished.Clear();
        if (hasEnded)
            running.RemoveAll(static m => !m.IsRunning);
        hasEnded = false;
    }

    public void Stop(SceneObject owner, Channel channels, bool complete)
    {
        if (owner.MotionCount == 0)
            return;
        for (int i = 0, count = running.Count; i < count; i++)
            if (running[i] is { IsRunning: true } motion && motion.Owner == owner && (motion.Channel & channels) != 0)
                motion.Stop(complete);
    }

    public void StopAll()
    {
        for (int i = 0, count = running.Count; i < count; i++)
            running[i].Stop();
    }

    public void Lose(SceneObject owner) => Stop(owner, Channel.All, complete: false);

    public void Ended(Motion motion)
    {
        motion.Owner.MotionCount--;
        hasEnded = true;
    }
}
