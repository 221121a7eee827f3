using System.Net;
using System.Reflection;
using System.Text;

namespace Pelso.Server.Pages;

/// <summary>
/// The pages that the game opens, written so that its own simple reader can show them too: well-formed, links on lines of
/// their own. Their texts lie in Texts/, a file each: the first line is the title, the rest the page.
/// </summary>
static class WebPages
{
    const string Style = """
        body { max-width: 44em; margin: 2em auto; padding: 0 1em; color: #171433; background: #FBFAFF; font: 1.1em/1.8 "M PLUS 1", sans-serif }
        h1 { color: #3A3478 } h2 { color: #FF5C93; font-size: 1.1em } table { border-collapse: collapse }
        th, td { border: 2px solid #8B8FA8; padding: .4em 1em; text-align: left } th { color: white; background: #231F4D }
        """;

    public static void Map(WebApplication app, GameServer game)
    {
        app.MapPost("/pages/sign-in", async context =>
        {
            if (await ReadAccount(context.Request) is not { } account) context.Response.StatusCode = 400;
            else context.Response.Redirect(account.Length is 0 or > 40 ? "/pages/sign-in" : "/pages/signed-in/accepted?code=" + game.SignIns.Issue(account));
        });
        app.MapGet("/pages/gasha/{id:long}/{category:int}", context =>
            Write(context, GashaPages.Find(game.World, long.Parse(Word(context, "id")), int.Parse(Word(context, "category")))));
        app.MapGet("/pages/{name}/{id?}", context =>
            Write(context, Find($"{Word(context, "name")}-{Word(context, "id")}") ?? Find(Word(context, "name"))));
    }

    /// <summary>None when the form is broken.</summary>
    static async Task<string?> ReadAccount(HttpRequest request)
    {
        try { return request.HasFormContentType ? (await request.ReadFormAsync())["account"].ToString().Trim() : null; }
        catch (Exception fault) when (fault is InvalidDataException or IOException or NotSupportedException) { return null; }
    }

    // Handlers with typed parameters would be compiled at every start, which costs time and megabytes.
    static string Word(HttpContext context, string name) => context.GetRouteValue(name) as string ?? "";

    static Task Write(HttpContext context, string? text)
    {
        if (text == null) context.Response.StatusCode = 404;
        text ??= "ページがありません\n<p>このページは、いまは開いていません。</p>";
        var end = text.IndexOf('\n');
        var title = WebUtility.HtmlEncode(text[..end].Trim());
        context.Response.ContentType = "text/html; charset=utf-8";
        return context.Response.WriteAsync($"""
            <!DOCTYPE html>
            <html lang="ja"><head><meta charset="utf-8"/><title>{title}</title><style>{Style}</style></head>
            <body><h1>{title}</h1>
            {text[(end + 1)..]}
            </body></html>
            """);
    }

    static string? Find(string name)
    {
        using var stream = Assembly.GetExecutingAssembly().GetManifestResourceStream($"page {name}");
        if (stream == null) return null;
        using var reader = new StreamReader(stream, Encoding.UTF8);
        return reader.ReadToEnd();
    }
}
