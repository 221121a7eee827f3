namespace Pelso.Server;

/// <summary>Why the program cannot begin: the file and the reason, in one line.</summary>
public class StartFailure(string file, string reason, Exception? cause = null)
    : Exception((reason.Contains(file) ? reason : $"{file}: {reason}").ReplaceLineEndings(" "), cause)
{
    public string File => file;

    /// <summary>Whatever goes wrong in the work is laid to that file.</summary>
    public static T Guard<T>(string file, Func<T> work)
    {
        try { return work(); }
        catch (Exception fault) when (fault is not StartFailure) { throw new StartFailure(file, fault.Message, fault); }
    }
}
