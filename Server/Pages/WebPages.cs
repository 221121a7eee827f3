using System.Net;
using System.Reflection;
using System.Text;

namespace Pelso.Server.Pages;

/// <summary>The pages that the game opens. Their texts lie in Texts/, a file each: the first line is the title, the rest the page.</summary>
static class WebPages
{
    public static void Map(WebApplication app, SignIns signIns)
    {
        app.MapPost("/pages/sign-in", async context =>
        {
            var form = await context.Request.ReadFormAsync();
            var account = form["account"].ToString().Trim();
            context.Response.Redirect(account.Length is 0 or > 40 ? "/pages/sign-in" : "/pages/signed-in?code=" + signIns.Issue(account));
        });
        app.MapGet("/pages/{name}/{**rest}", static context => Write(context, context.Request.RouteValues["name"]!.ToString()!));
    }

    static Task Write(HttpContext context, string name)
    {
        var text = Find(name);
        if (text == null) context.Response.StatusCode = 404;
        text ??= "ページがありません\n<p>このページは、いまは開いていません。</p>";
        var end = text.IndexOf('\n');
        var title = WebUtility.HtmlEncode(text[..end].Trim());
        context.Response.ContentType = "text/html; charset=utf-8";
        return context.Response.WriteAsync($"""
            <!DOCTYPE html>
            <html lang="ja"><head><meta charset="utf-8"/><title>{title}</title></head>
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
