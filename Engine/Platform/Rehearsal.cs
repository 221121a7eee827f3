using Pelso.Engine.Drawing;

namespace Pelso.Engine.Platform;

/// <summary>
/// Draws the first strokes beside the frames. OpenGL takes longer than a frame to make a large program, and puts it into a store on the disk,
/// from which the frames then have it at once.
/// </summary>
sealed class Rehearsal : IDisposable
{
    readonly SecondContext _gl;
    readonly OpenGLThread _thread;
    volatile bool _isEnding;

    /// <param name="gl">its own; it goes with this</param>
    public Rehearsal(SecondContext gl)
    {
        _gl = gl;
        _thread = new("Rehearsal", Run);
    }

    public bool IsOver => _thread.IsOver;

    public void Dispose()
    {
        _isEnding = true;
        _thread.Join();
        _gl.Dispose();
    }

    void Run()
    {
        Thread.CurrentThread.Priority = ThreadPriority.BelowNormal;
        if (!_gl.Take()) return;
        try
        {
            using var context = PictureSurface.CreateContext();
            if (context != null) DrawAll(context);
        }
        // Here it would end the game, which can do without this.
        catch (Exception fault) { Log.Warning($"OpenGL does not get ready beside the frames: {fault.Message}"); }
        _gl.Leave();
    }

    void DrawAll(GRContext context)
    {
        using var surface = PictureSurface.OnWindow(context, FirstStrokes.Side, FirstStrokes.Side);
        foreach (var stroke in FirstStrokes.All(context).TakeWhile(_ => !_isEnding))
        {
            FirstStrokes.Draw(stroke, surface.Canvas);
            context.Flush();
        }
    }
}
