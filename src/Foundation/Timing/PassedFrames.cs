using System.Collections;

namespace Lumo.Foundation.Timing;

/// <summary>The marks that a timer's last run passed. A value, so that walking them each tick allocates nothing.</summary>
public readonly struct PassedFrames(FrameTimer timer, float interval) : IEnumerable<float>
{
    public Enumerator GetEnumerator() => new(timer, interval);
    IEnumerator<float> IEnumerable<float>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator(FrameTimer timer, float interval) : IEnumerator<float>
    {
        private bool started;
        private int mark;
        private int end;

        public readonly float Current => mark * interval;
        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            if (!started)
                Start();
            if (mark <= end)
                return false;
            mark--;
            return true;
        }

        public void Reset() => started = false;

        public readonly void Dispose()
        {
        }

        // A mark k is passed when position after <= k * interval < position before, so that each is passed in one run only.
        private void Start()
        {
            started = true;
            var before = timer.LastFrame - timer.LastFrameFraction / (float)timer.Precision;
            var after = timer.Frame - timer.FrameFraction / (float)timer.Precision;
            var first = MathF.Ceiling(before / interval);
            if (interval > 0 && first < int.MaxValue)
            {
                mark = (int)first;
                end = Math.Max(0, (int)MathF.Ceiling(after / interval));
            }
            else
            {
                mark = end = 0;
            }
        }
    }
}
