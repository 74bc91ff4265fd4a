// What only some pictures do: burn away, fill up in a circle, wave like water. Each value has the name under which the
// game sets it, and costs nothing where it is not set.
uniform vec4 rect;                     // the picture's place in its texture

#ifdef HAS_MainTex_ST
uniform vec4 _MainTex_ST = vec4(1.0, 1.0, 0.0, 0.0);
#endif
#ifdef HAS_BurnValue
uniform float _BurnValue;
uniform vec4 _BurnColor = vec4(1.0, 0.9, 0.58, 1.0);
#endif
#ifdef HAS_CircleFill
uniform float _CircleFill;
#endif
#ifdef HAS_FireTime
uniform float _FireTime;
#endif
#ifdef HAS_WarpTime
uniform float _WarpTime;
uniform vec4 _WarpSize = vec4(0.005, 0.012, 9.0, 4.0);   // how far, how many waves
#endif
#ifdef HAS_CausticTime
uniform float _CausticTime;
uniform vec4 _CausticColor = vec4(0.55, 0.95, 0.9, 0.5);
uniform vec4 _CausticSize = vec4(14.0, 9.0, 0.0, 0.0);
#endif
#ifdef HAS_Radius
uniform float _Radius;
#endif
#ifdef HAS_Blur
uniform float _Blur;
#endif
#ifdef HAS_Brighten
uniform float _Brighten;
#endif

float hash(vec2 p) {
    return fract(sin(dot(p, vec2(127.1, 311.7))) * 43758.5453);
}

float noise(vec2 p) {
    vec2 i = floor(p), f = fract(p);
    f = f * f * (3.0 - 2.0 * f);
    return mix(mix(hash(i), hash(i + vec2(1.0, 0.0)), f.x), mix(hash(i + vec2(0.0, 1.0)), hash(i + vec2(1.0, 1.0)), f.x), f.y);
}

vec4 take(vec2 p, float page) {
    // Half a texel inside, so that no neighbour on the page shines in.
    vec2 edge = 0.5 / vec2(textureSize(picture, 0).xy);
    return texture(picture, vec3(clamp(mix(rect.xy, rect.zw, p), rect.xy + edge, rect.zw - edge), page));
}

vec4 special(vec3 texel) {
    vec2 place = (texel.xy - rect.xy) / (rect.zw - rect.xy);
    vec2 p = place;
#ifdef HAS_MainTex_ST
    p = fract(p * _MainTex_ST.xy + vec2(_MainTex_ST.z, -_MainTex_ST.w));
#endif
#ifdef HAS_WarpTime
    p += _WarpSize.xy * vec2(sin(place.y * _WarpSize.w * 6.28 + _WarpTime), sin(place.x * _WarpSize.z * 6.28 + _WarpTime * 0.8));
#endif
#ifdef HAS_FireTime
    float lick = 1.0 - place.y;
    p.x += lick * lick * 0.12 * (noise(vec2(place.x * 3.0, place.y * 4.0 + _FireTime * 3.0)) - 0.5);
    p.y += lick * 0.10 * (noise(vec2(place.x * 5.0 + 7.0, place.y * 3.0 + _FireTime * 4.0)) - 0.5);
#endif
#ifdef HAS_Blur
    vec4 c = vec4(0.0);
    for (int x = -2; x <= 2; x++)
        for (int y = -2; y <= 2; y++)
            c += take(p + vec2(x, y) * _Blur * 0.01, texel.z);
    c /= 25.0;
#else
    vec4 c = take(p, texel.z);
#endif
#ifdef HAS_CausticTime
    vec2 q = place * _CausticSize.xy;
    float t = _CausticTime;
    vec2 w = q + vec2(noise(q + t), noise(q.yx - t)) * 1.6;
    float net = pow(1.0 - abs(noise(w + t * 0.4) - noise(w.yx * 1.1 - t * 0.3)), 14.0);
    c.rgb = mix(c.rgb, _CausticColor.rgb * c.a, net * _CausticColor.a);
#endif
#ifdef HAS_BurnValue
    // Holes of one size in all parts of a figure, however small they are.
    vec2 pixel = vec2(length(vec2(dFdx(place.x), dFdy(place.x))), length(vec2(dFdx(place.y), dFdy(place.y))));
    vec2 spot = place / max(pixel, 1e-4) / 13.0 + 52.0;   // from there on the noise is even
    float grain = noise(spot) * 0.75 + noise(spot * 2.3) * 0.25;
    float left = grain * 0.9 + 0.05 - _BurnValue;
    float edge = 1.0 - smoothstep(0.0, 0.09, left);
    c.rgb = mix(c.rgb, mix(vec3(0.14, 0.07, 0.25), _BurnColor.rgb, edge) * c.a, (1.0 - smoothstep(0.05, 0.16, left)) * step(0.001, _BurnValue));
    c *= smoothstep(-0.01, 0.01, left + step(_BurnValue, 0.0));
#endif
#ifdef HAS_CircleFill
    // Clockwise from the top.
    vec2 d = place - 0.5;
    float turn = fract(atan(d.x, -d.y) / 6.2831853 + 1.0);
    c *= step(turn, _CircleFill) * step(0.0001, _CircleFill);
#endif
#ifdef HAS_Radius
    c *= 1.0 - smoothstep(_Radius - 0.06, _Radius, length((place - 0.5) * 2.0));
#endif
#ifdef HAS_Brighten
    c.rgb = min(c.rgb * (1.0 + _Brighten), c.a);
#endif
    return c;
}
