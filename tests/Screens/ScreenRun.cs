/*
 * Drives the host's loop with one session tick per pass and decides when to draw, save and close.
 * Play shows the names of the first registered series in turn, or else plays the single scene, and
 * both paths hand their last ticks to Look. When measuring, a FrameWatch on the stage calls Note
 * as it is drawn, and Play prints the figures once the loop has returned.
 */
using System.Diagnostics;

namespace Quenvell.Screens;

/// <summary>Plays a scene for the requested number of ticks, and saves the last picture.</summary>
internal sealed class ScreenRun(WindowHost host, GameSession session, ScreenOptions options)
{
    private const int TicksToLook = 180;

    /// <summary>The last few ticks are all drawn, since portraits take turns and need several pictures until all of them are complete.</summary>
    private const int TicksForPicture = 6;

    private readonly List<double> _frames = [];
    private readonly List<long> _allocated = [];
    private TimeSpan _busyBefore;
    private long _lastFrame;
    private long _lastAllocated;
    private int _ticks;

    public void Play()
    {
        if (options.Measures) host.Stage.Add(new FrameWatch(Note));
        if (session.Application.Get<IEnumerable<IScreenSeries>>().FirstOrDefault() is { } series) PlaySeries(series);
        else PlayOne();
        // Note needs a previous frame to compare with, so a single frame leaves no sample either.
        if (_frames.Count == 0) return;
        _frames.Sort();
        _allocated.Sort();
        var busy = (Environment.CpuUsage.TotalTime - _busyBefore).TotalMilliseconds / _frames.Count;
        Console.WriteLine(
            $"{options.Quality}: {_frames.Count} pictures, median {_frames[_frames.Count / 2]:0.0} ms, "
            + $"slowest tenth {_frames[_frames.Count * 9 / 10]:0.0} ms, {busy:0} ms on all cores, {_allocated[_allocated.Count / 2]} bytes allocated");
    }

    private void PlayOne() => host.Run(() =>
    {
        session.Tick();
        // With 100 ticks, ticks 1 to 93 return here, 94 to 99 draw, 100 saves and 101 closes. With
        // 0 ticks this loop never closes the host itself.
        if (options.Ticks == 0 || ++_ticks < options.Ticks - TicksForPicture) return;
        if (_ticks > options.Ticks) host.Close();
        else Look(options.Picture, isLast: _ticks == options.Ticks);
    });

    private void PlaySeries(IScreenSeries series)
    {
        var (shown, left) = (-1, 0);
        host.Run(() =>
        {
            session.Tick();
            var names = series.Names.Where(name => name.Contains(options.Part, StringComparison.OrdinalIgnoreCase)).ToList();
            // A series may have no names until its game is ready, so the loop keeps ticking. If
            // names exist but none contains the part, the host closes below.
            if (series.Names.Count == 0) return;
            if (left == 0)
            {
                if (++shown == names.Count)
                {
                    host.Close();
                    return;
                }

                session.Application.Run(() => series.Show(names[shown]));
                left = Math.Max(options.Ticks > 0 ? options.Ticks : TicksToLook, series.TicksToSee(names[shown]));
            }

            // A count of 180 draws while 5 to 1 are left and saves at 0. The last four characters
            // of the file name, its extension, make way for the shown name.
            if (--left < TicksForPicture) Look(options.Picture is { } picture ? $"{picture[..^4]}-{names[shown]}.png" : null, isLast: left == 0);
        });
    }

    private void Look(string? picture, bool isLast)
    {
        if (picture is null) return;
        if (isLast) host.SaveScreenshot(picture);
        else host.DrawPicture();
    }

    private void Note()
    {
        var now = Stopwatch.GetTimestamp();
        if (_lastFrame == 0)
        {
            _busyBefore = Environment.CpuUsage.TotalTime;
        }
        else
        {
            _frames.Add(Stopwatch.GetElapsedTime(_lastFrame, now).TotalMilliseconds);
            _allocated.Add(GC.GetAllocatedBytesForCurrentThread() - _lastAllocated);
        }

        _lastFrame = now;
        // Read after the lists have grown, so that the growth of _allocated doesn't count towards
        // the next frame.
        _lastAllocated = GC.GetAllocatedBytesForCurrentThread();
    }

    private sealed class FrameWatch(Action note) : IDrawSource
    {
        public void Draw(Frame frame) => note();
    }
}
