namespace Pelso.Utility;

public static class CriOutputPath
{
    extension(PelsoPathGetter)
    {
        /// <summary>The full path under which a bank of the content is written out as a plain file.</summary>
        public static string GetCriOutputPath(string resourcePath) => PelsoFileSystemUtility.GetFullPath(
            PelsoPathGetter.GetCriOutputRelativePath(resourcePath), PelsoFileSystemUtility.PathType.Secret);
    }
}
